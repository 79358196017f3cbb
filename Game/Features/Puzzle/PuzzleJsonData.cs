namespace Game;

/// <summary>The table of the album: its cards, the bags they come in, and what it pays.</summary>
[Table("GameData/PuzzleData")]
public sealed class PuzzleJsonData
{
    /// <summary>As "stars:pieces", what a card is worth that one has already.</summary>
    public string[] OverflowPiece = [];

    public PuzzleThemeData[] ThemeDatas = [];
    public PuzzleOverflowExchange[] ExchangeDatas = [];
    public PuzzleThemeRewardData[] ThemeRewardDatas = [];
    public PuzzleChapterData[] ChapterDatas = [];
    public PuzzleCardData[] CardDatas = [];
    public PuzzleCardBagData[] CardBagDatas = [];
}

/// <summary>One album. Pieces of its cards buy what its list of goods has.</summary>
public sealed class PuzzleThemeData
{
    [RowKey] public int Id;
    [LanguageKey] public string ThemeName = "";
    public int[] ChapterIdList = [], RewardIds = [];
    public int ExchangeId;
}

public sealed class PuzzleChapterData
{
    [RowKey] public int Id;

    /// <summary>Which of the <see cref="Chapters"/> it is, counted from 1.</summary>
    public int SceneId;

    /// <summary>For all of its cards, which stand in the order of its scene.</summary>
    public ResourcesData Reward = new();

    public int[] CardIdList = [];
}

public sealed class PuzzleCardData
{
    [RowKey] public int Id;
    public int Star;
}

/// <summary>What a bag holds: cards of any number of stars, as likely as it says, and cards with a certain number.</summary>
public sealed class PuzzleCardBagData
{
    [RowKey] public ResourcesType Name;

    /// <summary>As "stars:weight".</summary>
    public string[] RandomStarProbability = [];

    /// <summary><see cref="ResourcesType.PuzzleCardPiece1"/> stands for a card of any kind, the others for one with as many stars.</summary>
    public ResourcesData[] Rewards = [];
}

public sealed class PuzzleOverflowExchange
{
    [RowKey] public int Id;
    public PuzzleExchangeData[] Datas = [];
}

public sealed class PuzzleExchangeData
{
    public int PieceNumber;

    /// <summary>How often it can be had, or -1.</summary>
    public int LimitNumber = -1;

    public ResourcesData ExchangeRes = new();
}

/// <summary>What an album pays for so many cards that are in their place.</summary>
public sealed class PuzzleThemeRewardData
{
    [RowKey] public int Id;
    public int Number;
    public ResourcesData Reward = new();
}
