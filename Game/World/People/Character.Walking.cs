namespace Game;

// How people get about. What they are told last counts: who awaited an earlier walk ends there.
public partial class Character
{
    private const float UsualSpeed = 2;

    private readonly Actor actor;

    public float speed { get; set; } = UsualSpeed;

    /// <summary>What is added to <see cref="speed"/>.</summary>
    public float AddSpeed { get; set; }

    /// <summary>Units a second.</summary>
    public float Speed => (speed + AddSpeed + (isAddSpeed ? G.dc.gd.baseData.clickCharacterAddSpeed : 0)) * NoviceGuidance.Instance.guideSpeedMul * SetIsFollowSpeed();

    /// <summary>What ads add to the speed of nuns, and of visitors who lead.</summary>
    public float SetIsFollowSpeed() => IsNun || (isLead && Type is CharacterType.Civilian or CharacterType.VIP or CharacterType.Soldier) ? AdsEfficient.speedAd : 1;

    public bool IsWalking => !actor.isArrive;

    /// <summary>Walks straight through points, after those still to come; <see cref="Clean"/> first to go elsewhere.</summary>
    public Wait LineMove(params ReadOnlySpan<Vector3> pos) => actor.SetPath(pos);

    /// <summary>Finds the way to a point, or to the ground closest to it.</summary>
    public Wait NavMove(Vector3 pos) => actor.SetTarget(pos);

    /// <summary>Leads the followers through the same points, each <paramref name="DelayTime"/> seconds behind the one before. Done when the leader has arrived.</summary>
    public Wait LineMoveWithCList(Vector3[] pos, float DelayTime = 0)
    {
        Lead(DelayTime, follower => follower.LineMove(pos));
        return LineMove(pos);
    }

    /// <inheritdoc cref="LineMoveWithCList"/>
    public Wait NavMoveWithCList(Vector3 pos, float DelayTime = 0)
    {
        Lead(DelayTime, follower => follower.NavMove(pos));
        return NavMove(pos);
    }

    /// <summary>The next point of a straight walk, or where this person is.</summary>
    public Vector3 GetLastPos() => actor.GetLastPos();

    /// <summary>Stops where it is; whoever awaited the arrival ends.</summary>
    public void Clean() => actor.Clean();

    /// <summary>Stops and stands somewhere at once, looking along <paramref name="forward"/>: at a seat, a bed, a place of work.</summary>
    public void Stand(Vector3 position, Vector3 forward)
    {
        Clean();
        Position = position;
        Node.Face(forward with { Y = 0 });
    }

    private void Lead(float delay, Action<Character> follow)
    {
        foreach (var member in GetClistIncludeMyself()) member.Clean();
        for (int i = 0; i < CList.Count; i++)
        {
            var follower = CList[i];
            if (delay == 0) follow(follower);
            else Delay((i + 1) * delay, () =>
            {
                if (follower.Exists()) follow(follower);
            });
        }
    }
}
