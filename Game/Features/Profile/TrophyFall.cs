namespace Game;

/// <summary>A trophy has been won: it drops into its niche, and the better it is, the more the wall shakes.</summary>
public sealed class TrophyFall : Widget
{
    private const float NicheSide = 560, Drop = 760, Dust = 7;

    private readonly Image statue, glory;
    private readonly Widget niche, words;
    private readonly float weight;

    public TrophyFall(HonourNiche won)
    {
        weight = won.Tier < 4 ? 0.6f : 1;
        Place = Fill();
        Children =
        [
            new Image(Skins.Backdrop) { Place = Fill(-4) },
            glory = new Image(Icons.Glory) { Place = Centre(0, 30, 1100, 1100), IsGhost = true, Opacity = 0 },
            niche = new Widget
            {
                Place = Centre(0, 20, NicheSide, NicheSide),
                Children =
                [
                    new Image(Icons.LitNiche) { Place = Fill() },
                    statue = new Image(won.Honour.Trophy.Icon) { Place = Bottom(78, 350, 350) },
                ],
            },
            words = new Widget
            {
                Place = Fill(),
                Opacity = 0,
                Children =
                [
                    new Text(Texts.WhatAPlace, Styles.BigTitle) { Place = Top(150, 690), Align = Align.Centre },
                    new Image(Skins.Plaque)
                    {
                        Place = Centre(0, -262, 290, 72),
                        Children = [new Text(() => Texts.HonourFor(won.Honour.rank), Styles.Title) { Place = Fill(14, 2, 14, 6), Align = Align.Centre }],
                    },
                    new GreenButton(Texts.Wonderful, Destroy) { Place = Bottom(190, 300, 92) },
                ],
            },
        ];
    }

    protected override void OnEnable()
    {
        var rest = statue.Offset;
        float fall = 0.5f + 0.5f * weight;
        statue.Offset = rest + new Vector2(0, Drop);
        statue.SlideTo(rest, fall, share => share * share * share).Then(() =>
        {
            Land();
            words.FadeTo(1, 0.2f, delay: 0.1f);
            glory.FadeTo(1, 0.3f);
            glory.TurnTo(40, 8, Ease.Out);
        });
    }

    private void Land()
    {
        AudioManager.Instance.PlaySfx(Sounds.TrophyLands);
        statue.Tween(0.16f, share => statue.Node.Scale = 1 + 0.12f * weight * Ease.Bump(share));
        niche.Tween(0.5f, share => niche.Offset = new(16 * weight * (1 - share) * MathF.Sin(60 * share),
            20 + 12 * weight * (1 - share) * MathF.Cos(47 * share)));
        for (int i = 0; i < Dust; i++)
        {
            float way = (i - (Dust - 1) / 2) * 2 / (Dust - 1);
            var puff = niche.Node.Add(new Image(Icons.DustPuff) { Place = Bottom(70, 120, 120), IsGhost = true });
            puff.Tween(0.9f, share =>
            {
                puff.Offset = new(way * (120 + 190 * Ease.Out(share)), 70 + 46 * Ease.Out(share) * (1 - way * way * 0.5f));
                puff.Node.Scale = 0.5f + 0.7f * share;
                puff.Opacity = MathF.Min(1, 1.8f - 1.8f * share);
            }).Then(puff.Destroy);
        }
    }
}
