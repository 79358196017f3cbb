namespace Play;

// The merge events of the year.
public static partial class Gallery
{
    private const string HarvestBoard = "b5 p3 b0 p1 .  b2 a1 b3 p0 m0  . b1 b1 $ p1  b4 p6 b0 a0 @",
        ChristmasBoard = "g5 l3 g0 l1 .  g2 n1 g3 l0 s0  . g1 g1 $ l4  g4 l6 g0 s2 @";

    private static readonly Dictionary<char, MergeItem[]> Chains = new()
    {
        ['b'] = MergeItems.Beer, ['p'] = MergeItems.Pumpkin, ['a'] = MergeItems.Apples, ['m'] = MergeItems.Mushrooms,
        ['g'] = MergeItems.Gifts, ['l'] = MergeItems.Lights, ['s'] = MergeItems.Snows, ['n'] = MergeItems.Nuts,
    };

    /// <summary>Everything that can lie on the boards, a chain a row.</summary>
    [Wide]
    public static void MergeChains(Stage stage) => stage.Screen.Node.Add(new Image(new Skin(Palette.Cream, 0xFBE9C8, Palette.Brown, 0))
    {
        Place = Place.Fill(-8),
        Layout = Layout.Column(gap: 22, padding: new(40, 40, 40, 40)),
        Children =
        [
            .. new[] { "b", "p", "am", "g", "l", "sn" }.Select(row => new Widget
            {
                Layout = Layout.Row(gap: 16),
                Children = [.. row.SelectMany(chain => Chains[chain]).Select(item => Framed(item.Icon, Skins.Sand, new(185, 185)))],
            }),
        ],
    });

    /// <summary>The stall of the autumn, with a sheaf under the finger.</summary>
    public static void HarvestStall(Stage stage)
    {
        var squares = Squares(ShowStall(stage, MergeSeason.Autumn, HarvestBoard));
        stage.Screen.Press(squares[11].ScreenPoint);
        stage.Screen.Move(Vector2.Lerp(squares[11].ScreenPoint, squares[12].ScreenPoint, 0.5f) + new Vector2(0, 40));
        stage.Play(seconds: 0.2f);
    }

    /// <summary>The same before Christmas. Two sisters have just become a jar.</summary>
    public static void ChristmasStall(Stage stage)
    {
        var squares = Squares(ShowStall(stage, MergeSeason.Christmas, ChristmasBoard));
        squares[12].Dropped!(squares[11]);
        stage.Play(seconds: 0.2f);
    }

    /// <summary>A mug has been delivered.</summary>
    public static void HarvestToast(Stage stage)
    {
        Squares(ShowStall(stage, MergeSeason.Autumn, HarvestBoard))[0].Clicked!();
        stage.Play(seconds: 1.55f);
    }

    /// <summary>What deliveries bring.</summary>
    public static void HarvestRewards(Stage stage)
    {
        var again = new MergeRefrain(new(ResourcesType.ResourceChest, 1), 8, () => 0, TextOf("Oktoberfset_RepeatReward"), Nothing);
        Over(stage, new MergeRewardsPage(Festival(MergeSeason.Autumn), TextOf("Oktoberfset_CPBtnText"), Nothing, again, Nothing));
    }

    /// <summary>The larder is empty.</summary>
    public static void MoreGrain(Stage stage)
    {
        var table = TableOf(MergeSeason.Autumn);
        Over(stage, new OfferSheet(TextOf("Oktoberfset_SupplementTitle"), TextOf("Merge_Neighbours"), Nothing,
            new(MergeItems.Beer[0].Icon, () => $"{table.GetCompositeAdsNumber}", new PriceButton(Price.Ad(() => true), Nothing))
            {
                Children = [Ribbon.New(Say($"2 of {table.GetCompositeAdsLimitNumber} today"))],
            },
            new(MergeItems.Beer[1].Icon, () => $"{table.GetCompositeDiamondGetNumber}",
                new PriceButton(ResourcesType.Diamond, () => new(table.GetCompositeDiamondUseNumber), Nothing), Rarity.Rare)));
    }

    /// <summary>Both packs of the autumn.</summary>
    public static void HarvestPacks(Stage stage)
    {
        var packs = Festival(MergeSeason.Autumn).Packs;
        Over(stage, new OfferSheet(Say("For hard workers"), Say("Both last for good, next year too."), Nothing,
            new(MergeSeason.Autumn.Carrier, packs[0].Effect, new PriceButton(Price.Store(() => "1,99 €"), Nothing), Rarity.Rare),
            new(MergeItems.Beer[2].Icon, packs[1].Effect, new PriceButton(Price.Store(() => "4,99 €"), Nothing), Rarity.Epic)));
    }

    private static Image Framed(Picture picture, Skin frame, Vector2 size) =>
        new(frame) { OwnSize = size, Children = [new Image(picture) { Place = Place.Fill(14) }] };

    private static Widget[] Squares(MergePage page) => [.. page.Board.Node.FindAll<Image>().Where(image => image.Dropped is not null)];

    private static MergePage ShowStall(Stage stage, MergeSeason season, string board)
    {
        MergePage page = null!;
        var pieces = board.Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(piece => Piece(piece, season)).ToArray();
        var game = Festival(season) with
        {
            At = index => pieces[index],
            Move = (from, to) =>
            {
                if (pieces[to] is not { } piece || !piece.Joins(pieces[from])) return;
                var chain = Chains.Values.First(chain => chain.Contains(piece.Item));
                (pieces[from], pieces[to]) = (null, Piece(chain, Array.IndexOf(chain, piece.Item) + 1));
                page.Board.Cheer(to);
            },
            Take = index =>
            {
                if (pieces[index]?.Item != season.Last) return;
                pieces[index] = null;
                page.Deliver(index);
            },
        };
        Over(stage, page = new MergePage(game, Nothing));
        stage.Screen.Arrange();
        return page;
    }

    // A letter for a chain and a number for the level; $ is something of the wallet, @ is given for a film.
    private static MergePiece? Piece(string piece, MergeSeason season) => piece[0] switch
    {
        '.' => null,
        '$' => new(season.First) { Gift = new(ResourcesType.Coin, 20), IsTop = true },
        '@' => new(season.First) { Gift = new(ResourcesType.Diamond, 15), NeedsFilm = true, SecondsLeft = 95 },
        var chain => Piece(Chains[chain], piece[1] - '0'),
    };

    private static MergePiece Piece(MergeItem[] chain, int level) => new(chain[level]) { IsTop = level == chain.Length - 1 };

    private static MergeEvent Festival(MergeSeason season)
    {
        var table = TableOf(season);
        return new(season, TextOf(season == MergeSeason.Autumn ? "Oktoberfset_Title" : "Christmas_Title"))
        {
            At = _ => null,
            SecondsLeft = () => 412_000,
            Supplies = () => (12, table.LimitNumber),
            Next = () => (0.62f, 0.38f * table.GetCompositeTime),
            Delivered = () => 13,
            Rewards = [.. table.ProgressRewardDatas.Where(row => !row.IsRepeat)
                .Select(row => new Milestone(row.level, new(row.RewardDatas[0]), () => row.level <= 10, Nothing))],
            Packs =
            [
                .. table.PackData.Select((pack, i) => new MergePack(i == 0 ? Icons.Fast : season.Chain[2].Icon, TextOf(pack.ProductTitle),
                    () => Texts.Of(pack.ProductDes).Replace("{0}", $"{100 * pack.ProductValue:0}"), () => i == 1, Nothing)),
            ],
            Add = Nothing,
            Move = (_, _) => { },
            Take = _ => { },
            ShowRewards = Nothing,
        };
    }

    private static CP_BaseData TableOf(MergeSeason season) =>
        DataManager.ReadObject<CP_BaseData>(season == MergeSeason.Autumn ? "GameData/Oktoberfest_data" : "GameData/Christmas_data");

    private static Func<Phrase> TextOf(string key) => () => Texts.Of(key);
}
