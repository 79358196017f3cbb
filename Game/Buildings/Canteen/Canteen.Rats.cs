namespace Game;

// Every few minutes rats storm the counter. Nobody works or sits down until they are gone, and the player is paid for driving them away.
public sealed partial class Canteen
{
    /// <summary>After so many seconds they are full and leave by themselves: a player who is busy elsewhere must not lose his guests.</summary>
    private const float Appetite = 12;

    private const float HelperSeconds = 2, HandHeight = 1, RatViewSize = 15;

    private static readonly Saved<int> drivenAway = new(G.DRIVEAWAYMICE, 0);

    /// <summary>In the skirting of the left wall, and beside the last stove.</summary>
    public static readonly (Vector3 At, float Yaw)[] RatDoors = [(new(-8.92f, 0, 3.5f), 90), (new(8.4f, 0, 6.42f), 180)];

    private readonly RatHole[] ratHoles = [.. RatDoors.Select(door => new RatHole(door.At, door.Yaw))];

    /// <summary>Rats are here.</summary>
    public bool InRatTime { get; private set; }

    // Stars have opened it, and the player is among those who have rats.
    private static bool RatTimeIsUnlock => GameManager.Instance.mainUI?.GetTag(nameof(ButtonTips.TipsType.RatTips)) is { IsUnlock: true };

    private static DirectorAI? FindHelper() => CharacterManager.Instance.characters.OfType<DirectorAI>()
        .FirstOrDefault(director => DirectorManager.Instance.GetDiretor(director.Did)?.GetEffectValue(DirectorEffectType.DriveAwayMice) > 0);

    private async Routine LiveWithRats()
    {
        await Until(() => RatTimeIsUnlock);
        while (true)
        {
            var between = G.dc.gd.baseData.RatTime;
            await Seconds(float.Lerp(between[0], between[1], Stage.Random.NextSingle()));
            await Suffer(ratHoles[Stage.Random.Next(ratHoles.Length)]);
        }
    }

    private async Routine Suffer(RatHole hole)
    {
        await hole.Storm();
        var helper = FindHelper();
        double end = Stage.Clock.World.Now + Appetite;
        Startle();
        if (helper is null) ButtonTips.ShowQueue(ButtonTips.TipsType.RatTips, () => LookAtRats(hole));
        else helper.Help(hole.CatcherPlace, "RatTake", PropName.Cudgel);
        while (!hole.AreScared && Stage.Clock.World.Now < end)
        {
            await NextFrame();
            if (helper.Exists()) hole.Scare(Delta / HelperSeconds);
        }
        CalmDown();
        if (helper.Exists()) helper.GoBack(PropName.Cudgel);
        ButtonTips.Hide(ButtonTips.TipsType.RatTips);
        ObjectsShowOrHide.Instance.Hide("RatTaskGuide");
        if (hole.AreScared) Reward(hole.Target, helper is not null);
        await hole.Flee();
    }

    private void Reward(Vector3 place, bool hadHelp)
    {
        var minutes = GameManager.Instance.StarRelationData.RatRatio;
        float bonus = 1 + DirectorManager.Instance.GetDirectorEffect(DirectorEffectType.DriveAwayMice);
        AudioManager.Instance.Money();
        GameManager.Instance.BuildAddMoney(GameManager.Instance.GetIncome() * (float.Lerp(minutes[0], minutes[1], Stage.Random.NextSingle()) * bonus),
            place + 2 * Vector3.UnitY, "RatIncome");
        drivenAway.Value++;
        Tell(new RatsDrivenAway(hadHelp));
    }

    private static void LookAtRats(RatHole hole)
    {
        CameraManager.Instance.LookAt(hole.Target, RatViewSize);
        ObjectsShowOrHide.Instance.ShowObj("RatTaskGuide", hole.Target + HandHeight * Vector3.UnitY);
    }
}
