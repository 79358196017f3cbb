namespace Game;

/// <summary>What can be in a chest.</summary>
public sealed class ChestOpenWindow : ContentWindow
{
    protected override Widget[] ContentOf(ResourcesType chest) => [.. ChestManager.Instance.GetRewardDatas(chest).Select(line =>
        new ListRow(Icons.Of(line.Type), () => Texts.NameOf(line.Type),
            new Text(() => line.Cards > 0 ? $"x{line.Cards}" : "", Styles.Heading) { OwnSize = new(60, 40) }))];
}
