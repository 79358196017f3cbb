namespace Game;

/// <summary>Tells over a vault how many coins are in it, and how soon the next one comes. A press takes them as one on the vault does.</summary>
public sealed class VaultSign : Sign
{
    public VaultSign(CoinVault vault) => Children =
    [
        new Image(Skins.Sand)
        {
            OwnSize = new(158, 92),
            Clicked = () => vault.Tap(),
            Children =
            [
                new Image(Icons.Coin) { Place = Left(12, 50, 50) },
                new Text(() => vault.IsFull ? Texts.Max() : $"{vault.NowNumber}", Styles.BigHeading) { Place = Fill(66, 0, 12, 22), Align = Align.Centre },
                new Image(Skins.BarGroove)
                {
                    Place = Bottom(14, 130, 18), Children = [new Image(Skins.BarFill) { Place = Fill(4), Share = () => vault.Progress }],
                },
            ],
        },
    ];
}
