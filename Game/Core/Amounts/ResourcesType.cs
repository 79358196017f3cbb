namespace Game;

/// <summary>Every currency, item and effect that a price or a reward can be. The wallet and the tables know them by their names.</summary>
public enum ResourcesType
{
    None, Money, Diamond, Coin, Income, Municipal, OrderMoneyRatio, NormalRoulette, RoulettePoint, ActivityDirectorExp, ActivityCoin1,
    ActivityCoin2, ActivityCoin3, ActivityCoin4, ActivityCoin5, ActivityCoin6, ActivityCoin7, ThemedGachaCoin, SkillBook,
    ADirectorExpMinute, OmnipotentGachaCoin,
    FreeChest = 101, RareChest, EpicChest, Ticket, TimeMachine1, TimeMachine2, TimeMachine3, EpicCard, RareCard, OfflineManager,
    OktoberfestBeer, MaxSceneMoney, ResourceChest, PuzzleBag1, PuzzleBag2, PuzzleBag3, PuzzleBag4, PuzzleBag5,
    OfflineTime = 120, ThemedGachaCoinBuff, RareDirector, EpicDirector, PuzzleExchangePiece,
    PuzzleCardPiece1 = 130, PuzzleCardPiece2, PuzzleCardPiece3, PuzzleCardPiece4, PuzzleCardPiece5, DirectorExpMachine,
    Star = 201, StarEXP, EvolveMultiple, RouletteDirector, ActMoneyBonus, ActDExpBonus, ActLotterySkillBook, AromaValue,
}
