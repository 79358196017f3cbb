namespace Game;

/// <summary>Tells the player once of every world that his stars have opened.</summary>
public sealed class WorldTip : Component
{
    protected override void OnCreate()
    {
        Listen(GameManager.InitFinishAction, Look);
        Hear<StarLevelReached>(_ => Look());
    }

    private static void Look()
    {
        if (Worlds.FindNew() is { } world)
            NoviceGuidance.Instance.Teach(new Saved<bool>($"ClickWorldTipGuide_{world.id}", false), () => Invite(world));
    }

    private static async Routine Invite(WorldConfig world)
    {
        await NoviceGuidance.Instance.Say(1, G.dc.gsd.worldTipGuideTalls);
        UIManager.Open<WorldTipPanel>(panel => panel.World = world);
    }
}
