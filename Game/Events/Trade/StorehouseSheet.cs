namespace Game;

/// <summary>Everything that turns goods into money: the carts, and the barns they call at.</summary>
public sealed class StorehouseSheet : Widget
{
    private const float ListHeight = 590, Margin = 10;

    /// <param name="cart">The offer of one more. Its level is how many there are.</param>
    public StorehouseSheet(LevelOffer cart, int mostCarts, BarnView[] barns, Action close)
    {
        var list = new Scroll(Column(gap: 10, padding: new(Margin, 4, Margin, 8))) { Place = Fill(), Children = [.. barns.Select(barn => new BarnRow(barn))] };
        Place = Fill();
        Children =
        [
            new Card(Texts.Storehouse, close)
            {
                Place = Bottom(8, 734),
                Icon = Icons.Crate,
                Children =
                [
                    new CartRow(cart, mostCarts),
                    new Widget
                    {
                        Place = Wide(ListHeight, -Margin),
                        Children = [list, new ScrollBar(list, Skins.Thumb) { Place = Right(-6, 12, ListHeight - 40) }],
                    },
                ],
            },
        ];
    }

    /// <summary>How many carts there are, and how many there could be.</summary>
    private sealed class CartRow : Image
    {
        private const float Room = 444, Largest = 44;

        public CartRow(LevelOffer cart, int most) : base(Skins.Row)
        {
            float side = MathF.Min(Largest, Room / most);
            Place = Wide(106);
            Children =
            [
                new Text(() => Texts.Carts(cart.Level(), most), Styles.Heading) { Place = Fill(18, 10, 214, 60), Align = Align.Left, Wraps = true },
                new Widget { Place = BottomLeft(16, 12), Layout = Row(), Children = [.. Enumerable.Range(0, most).Select(Cart)] },
                new LevelButton(cart, Texts.OneMore) { Place = Right(12) },
            ];

            Image Cart(int index) => new(null) { OwnSize = new(side, side), Look = () => index < cart.Level() ? Icons.Cart : Icons.CartAhead };
        }
    }
}
