using System.Xml.Linq;
using Engine;
using Game;

namespace Tests;

public sealed class IconTests
{
    [Fact]
    public void Everything_one_can_have_and_every_unit_and_building_has_an_icon()
    {
        var stage = new Stage();
        var names = Enum.GetNames<ResourcesType>().Concat(Enum.GetNames<UnitType>()).Concat(Enum.GetNames<BuildingType>())
            .Where(name => name is not ("None" or "RouletteDirector" or "AromaValue" /* drawn from their models */)).ToList();

        Assert.Equal([], names.Where(name => !IconTable.Instance.Config.IsHasIcon(name)));
        Assert.Equal([], IconTable.Instance.Config.icons.Concat(IconTable.Instance.Config.multipleIcons)
            .SelectMany(icon => icon.stages.Select(stage => stage.name).Append(icon.name)).Where(name => Icons.Find(name) is null));
        Assert.Empty(stage.Faults);
    }

    [Fact]
    public void Every_drawing_can_be_read()
    {
        foreach (var (name, icon) in Icons.All)
            Assert.True(Record.Exception(() => XElement.Parse($"<svg>{icon.Svg}</svg>")) is null, $"{name} is no drawing.");
    }

    [Theory]
    [InlineData(0, "Diamond")]
    [InlineData(49, "Diamond")]
    [InlineData(50, "DiamondPile")]
    public void Larger_amounts_have_another_icon(int count, string name)
    {
        _ = new Stage();
        var image = new BrixImage(new ResData(ResourcesType.Diamond, count));
        image.ShowIcon(ResourcesType.Diamond);

        Assert.Same(Icons.Find(name), image.Picture);
        Assert.Equal(110, image.OwnSize.X);
    }

    [Fact]
    public void A_world_shows_some_things_its_own_way_and_keeps_the_rest()
    {
        _ = new Stage();
        var config = DataManager.ReadObject<IconConfig>("GameData/icons_config");
        int known = config.icons.Count;
        config.SetSceneConfig(new IconConfig { icons = [new() { key = "Money", name = "Coin" }, new() { key = "Moss", name = "Farm" }] });

        Assert.Equal(("Coin", "Farm", known + 1),
            (config.GetIconInfo("Money", "Single")?.name, config.GetIconInfo("Moss", "Single")?.name, config.icons.Count));
        Assert.Equal(48, config.GetIconSize("no such size").width);
    }
}
