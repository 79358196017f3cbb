namespace Game;

/// <summary>A house that is still to be built.</summary>
public sealed record SiteView(Func<Phrase> Name, Recipe Recipe, Price Price, Action Build)
{
    /// <summary>What it will be good for.</summary>
    public required Func<Phrase> Promise { get; init; }

    /// <summary>How long it will take.</summary>
    public required Func<float> Seconds { get; init; }
    public required Works Works { get; init; }
}

/// <summary>Sells a house: what it will make out of what, what it costs and how long it takes.</summary>
public sealed class SiteSheet : Widget
{
    public SiteSheet(SiteView site, Action close)
    {
        Place = Fill();
        Children =
        [
            new Card(site.Name, close)
            {
                Place = Bottom(8, 734),
                Icon = site.Recipe.Makes.Icon,
                Children =
                [
                    new Text(site.Promise, Styles.Heading) { Place = Wide(68, margin: 14), Wraps = true, Align = Align.Centre },
                    new Image(Skins.Row) { Place = Wide(120), Children = [new RecipeLine(site.Recipe) { Place = Centre(0, 2) }] },
                    new WorksRow(site.Works),
                    new Widget
                    {
                        Place = Centre(),
                        Layout = Row(gap: 26),
                        ShownIf = () => !site.Works.IsOn,
                        Children = [new TimeTag(site.Seconds), new PriceButton(site.Price, site.Build) { OwnSize = new(290, 92), Label = Texts.Build }],
                    },
                ],
            },
        ];
    }
}
