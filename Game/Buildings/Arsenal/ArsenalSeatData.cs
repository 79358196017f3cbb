namespace Game;

/// <summary>A smith at his anvil. He fetches iron, forges a weapon and brings it to its shelf; while that is full he waits with it in his arms.</summary>
public sealed class ArsenalSeatData : Component
{
    private const float TakeSeconds = 2, BarHeight = 2.1f, ElbowRoom = 0.17f, LookForRoom = 0.5f, Bored = 0.015f;

    private readonly WeaponWarehouse shelf;
    private readonly int unitId;
    private readonly float beat;
    private readonly Node workPoint, takePoint, anvilTop;
    private readonly LinePath toShelf;
    private Bar bar = null!;

    /// <summary>Two smiths share an anvil: one stands behind it, the other at its horn.</summary>
    public ArsenalSeatData(WeaponWarehouse shelf, int unit, int smith, Vector3 behindRack)
    {
        (this.shelf, unitId, beat) = (shelf, unit, 0.5f * smith);
        var (at, yaw) = Arsenal.SmithPlaces[smith];
        behindRack += (0.5f * smith - 0.25f) * Vector3.UnitX;
        Children =
        [
            workPoint = new Node("Anvil") { At = at, Yaw = yaw },
            takePoint = new Node("Iron") { At = smith == 0 ? new(0.95f, 0, 0.9f) : new(-0.7f, 0, 0.88f) },
            anvilTop = new Node("Piece") { At = new(ElbowRoom - 2 * ElbowRoom * smith, Furniture.AnvilTop, 0) },
            toShelf = smith == 0 ? new(new(0.85f, 0, 0.5f), new(0.85f, 0, -0.4f), behindRack) : new(behindRack),
        ];
    }

    /// <summary>Hires the smith.</summary>
    public void Open()
    {
        bar = SceneCanvas.Instance.GetBar();
        bar.Position = workPoint.Position + BarHeight * Vector3.UnitY;
        var smith = CharacterManager.Instance.CreateCharacter(workPoint.Position, CharacterType.ArsenalMaker);
        smith.Node.Face(workPoint.Forward);
        Run(Work(smith));
    }

    private async Routine Work(Character smith)
    {
        if (!BuildManager.Instance.init) await Make(smith, done: Stage.Random.NextSingle()); // he was at it before the world opened
        while (true)
        {
            await FetchIron(smith);
            await Make(smith);
        }
    }

    private async Routine FetchIron(Character smith)
    {
        await smith.LineMove(takePoint.Position);
        smith.Node.Face(takePoint.Forward);
        smith.PlayAnimationNow("TakeIron");
        await Seconds(TakeSeconds * (0.7f + 0.6f * Stage.Random.NextSingle())); // so that they never all go at once
        smith.Carry(Load.Iron, new Model(Carried.IronBar));
        await smith.LineMove(workPoint.Position);
        smith.PutDown();
    }

    private async Routine Make(Character smith, float done = 0)
    {
        await Forge(smith, done);
        await Store(smith);
    }

    private async Routine Forge(Character smith, float done)
    {
        smith.Stand(workPoint.Position, workPoint.Forward);
        smith.cProp.ShowProp(PropName.Hammer);
        smith.PlayAnimation("Hammering", GlowingPiece.StrokeAt(beat));
        var piece = anvilTop.Add(new GlowingPiece(shelf.Lying(unitId), beat) { Done = done });
        float seconds = (1 - done) * Arsenal.WorkTimeOf(unitId);
        _ = piece.Tween(seconds, share => piece.Done = float.Lerp(done, 1, share), Ease.Linear);
        await bar.SetBar(done, 1, seconds);
        EffectManager.Instance.GetSmoke(piece.Position);
        piece.Destroy();
        smith.cProp.HideProp(PropName.Hammer);
    }

    private async Routine Store(Character smith)
    {
        smith.Carry(Load.Weapon, shelf.Lying(unitId));
        smith.PlayAnimationNow("TakeSoup");
        WeaponData? slot;
        while ((slot = shelf.Reserve(unitId)) is null)
        {
            await Seconds(LookForRoom);
            if (Stage.Random.NextSingle() < Bored) smith.ShowEmoji(EmojiGroupType.Sleepy);
        }
        await smith.LineMove(toShelf.GetPath());
        smith.PutDown();
        shelf.AddNumber(unitId, slot);
        await smith.LineMove([.. toShelf.GetReversePath(), workPoint.Position]);
    }
}
