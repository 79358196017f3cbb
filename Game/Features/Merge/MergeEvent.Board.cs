namespace Game;

// What lies on the board, and what becomes of it.
public sealed partial class MergeEvent
{
    public const int Columns = 5, Rows = 4;

    /// <summary>What films for things on the board are called in reports, at both events.</summary>
    public const string PieceFilm = "OktoberfestCompositeReward";

    private const int FirstChain = 1;
    private const string Channel = "OktoberfestComposite";

    /// <summary>Row by row from the upper left.</summary>
    public MergeSquare[] Squares => field ??= [.. Enumerable.Range(0, Columns * Rows).Select(index => new MergeSquare(name, index, table))];

    /// <summary>The first two are still to be joined.</summary>
    public bool IsLesson { get; private set; }

    private MergeSquare? FreeSquare => Array.Find(Squares, square => square.Piece is null);

    /// <summary>Drops what lies on one square on another. False when the two do not go together: then nothing has happened.</summary>
    public bool Join(MergeSquare from, MergeSquare to)
    {
        if (from.Piece is not { } moved || to.Piece is not { } lying || !lying.Joins(moved)) return false;
        from.Clear(); // so that there is always room for a surprise
        to.Lay(lying.Grow());
        if (lying.Chain.Id == FirstChain) Surprise();
        return true;
    }

    /// <summary>Gives the player what is finished: it is delivered, or pays <paramref name="times"/> over.</summary>
    public void Take(MergeSquare square, int times = 1)
    {
        if (square.Piece is not { CanBeTaken: true } piece) return;
        if (IsDelivery(piece))
        {
            square.Clear();
            Deliver();
        }
        else if (piece.Chain.IsAds) AdsManager.PlayAd(PieceFilm).Then(Pay);
        else Pay();

        void Pay()
        {
            if (square.Piece == piece) square.Clear(); // its time may have run out during the film
            Rewards.Give(RewardOf(piece), Channel, times);
        }
    }

    /// <summary>Whether it is delivered to the guests instead of paying by itself.</summary>
    public static bool IsDelivery(MergePiece piece) =>
        piece.Chain is { StarRewardId: < 0, RewardData.ResourcesType: ResourcesType.OktoberfestBeer } && piece.CanBeTaken;

    /// <summary>What it pays at the player's star level.</summary>
    public ResourcesData RewardOf(MergePiece piece)
    {
        if (piece.Chain.StarRewardId < 0) return piece.Chain.RewardData;
        if (Array.Find(table.StarRewardDatas, rewards => rewards.Id == piece.Chain.StarRewardId) is not { StarDatas.Length: > 0 } rewards) return new();
        var row = Array.FindLast(rewards.StarDatas, row => row.StarLevel <= StarLevelManager.Instance.GetStarLevel()) ?? rewards.StarDatas[0];
        return new(rewards.RewardType, new Currency(piece.Chain.EachLevelCanGetReward ? row.RewardValues[piece.Level] : row.RewardValue));
    }

    /// <summary>The player has never been here: one thing lies on an empty board, and another is there for the asking.</summary>
    public void BeginLesson()
    {
        IsLesson = true;
        if (Supplies == 0) Stock(1);
        foreach (var square in Squares) square.Clear();
        LayFirst(Squares[0], FirstChain);
    }

    /// <summary>The player has left before its end.</summary>
    public void BreakLesson() => IsLesson = false;

    private void Surprise()
    {
        if (FreeSquare is { } square) LayFirst(square, IsLesson ? table.GuidanceCompositeByproductId : DrawFind());
        if (!IsLesson) return;
        IsLesson = false;
        Stock(Welcome);
    }

    // There may be no such chain: then it is nothing.
    private void LayFirst(MergeSquare square, int chainId)
    {
        if (table.FindChain(chainId) is { } chain) square.Lay(new(chain, 0, chain.AdsWaitTime));
    }

    private int DrawFind() => Stage.Current.Random.Draw([.. table.ReadFinds()], static find => find.Weight).Chain;

    private void PassOnBoard(float seconds)
    {
        foreach (var square in Squares) square.Pass(seconds);
    }
}
