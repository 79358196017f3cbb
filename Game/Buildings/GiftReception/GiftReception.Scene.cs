namespace Game;

// In the world of dusk and ember the gift is a little scene, in which the visitor plays the main part.
public sealed partial class GiftReception
{
    private const float SceneSeconds = 3.283f, DisguiseSeconds = 1.833f, CurtainSeconds = 0.15f;
    private const int LastDisguise = 5;

    /// <summary>From the head of the line to the stage.</summary>
    public LinePath? path { get; init => field = Node.Add(value!); }

    /// <summary>Where the visitor is put.</summary>
    public Node? DirectorParent { get; init { field = value; Node.Add(value!); } }

    /// <summary>Plays the scene with that visitor.</summary>
    public Action<Character>? Director { get; init; }

    private static bool IsScene => GameManager.Instance.WorldId == Worlds.Ember;

    private async Routine Perform(Character visitor)
    {
        IsTake = true;
        try
        {
            CQ.Dequeue(visitor);
            if (path is not null) await visitor.LineMove(path.GetPath());
            visitor.Clean();
            DirectorParent?.Add(visitor);
            (visitor.At, visitor.Yaw) = (default, 0);
            Director?.Invoke(visitor);
            await Seconds(DisguiseSeconds);
            if (visitor.Type is CharacterType.Civilian or CharacterType.patient or CharacterType.Soldier)
                visitor.characterBody.CharPropMeshList[LastDisguise].Active = true;
            await Seconds(SceneSeconds - DisguiseSeconds + CurtainSeconds);
            var place = visitor.Position;
            CharacterManager.Instance.Node.Add(visitor);
            visitor.Position = place;
            visitor.IsHappy = true;
        }
        finally
        {
            Nun!.PlayAnimation("Idle");
            IsTake = false;
        }
        OutBuilding(visitor);
    }
}
