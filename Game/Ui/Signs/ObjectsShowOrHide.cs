namespace Game;

/// <summary>Hands in the world that point at something. Each has a name and stays until what it points at has been found.</summary>
public sealed class ObjectsShowOrHide : SingleInstance<ObjectsShowOrHide>
{
    private static readonly string[] Names = ["RenovateTaskGuide", "RemainsTaskGuide", "RatTaskGuide", "ButtonTip_UnlockTip"];

    public ObjectsShowOrHide() => Children = [.. Names.Select(name => new PointingHand(name))];

    public void ShowObj(string key, Vector3 position)
    {
        if (Find(key) is not { } hint) return;
        hint.Active = true;
        hint.Position = position;
    }

    public void Hide(string key)
    {
        if (Find(key) is { } hint) hint.Active = false;
    }

    public bool IsShow(string key) => Find(key) is { Active: true };

    private Node? Find(string key) => Node.Children.FirstOrDefault(hint => hint.Name == key);

    private sealed class PointingHand : Component
    {
        private const float TapSeconds = 0.9f, Reach = 0.6f, Length = 0.6f;

        private readonly Sign hand;

        public PointingHand(string name)
        {
            (Node.Name, Active) = (name, false);
            Children = [hand = new Sign { Children = [new Image(Icons.Hand) { OwnSize = new(130, 130), Angle = 180 }] }];
        }

        // It points down from above, so that what it shows stays to be seen.
        protected override void OnUpdate() =>
            hand.At = new(0, Length + Reach * MathF.Abs(MathF.Sin((float)(Stage.Clock.World.Now / TapSeconds % 1) * MathF.PI)), 0);
    }
}
