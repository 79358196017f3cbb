namespace Game;

/// <summary>Tells the player once of every world that his stars have opened.</summary>
public sealed class WorldTip : Component
{
    protected override void OnCreate()
    {
        Listen(GameManager.InitFinishAction, Look);
        Hear<StarLevelReached>(_ => Look());
    }

    // He is told of each world once, so one that he does not go to keeps no other back.
    private static void Look()
    {
        if (Worlds.New.FirstOrDefault(static world => !Keys.KnowsWorld(world.id).Value) is { } world)
            NoviceGuidance.Instance.Teach(Keys.KnowsWorld(world.id), () => Invite(world));
    }

    private static async Routine Invite(WorldConfig world)
    {
        await NoviceGuidance.Instance.Say(1, G.dc.gsd.worldTipGuideTalls);
        UIManager.Open<WorldTipPanel>(panel => panel.World = world);
    }
}
