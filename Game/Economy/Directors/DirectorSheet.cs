namespace Game;

/// <summary>Somebody in flesh and blood, with his effects and the button that hires or raises him.</summary>
public sealed class DirectorSheet : Widget
{
    private readonly Director director;
    private readonly Figure person;
    private readonly Image glory;
    private bool isCelebrating;

    public DirectorSheet(Director director, Action close)
    {
        this.director = director;
        var card = director.Look.Rarity == Rarity.Epic ? Icons.EpicCard : Icons.RareCard;
        int building = director.directorData.OnBuildId;
        Place = Fill();
        Children =
        [
            new Card(() => director.Name, close)
            {
                Place = Centre(0, 0, 690),
                Icon = building > 0 ? Icons.Find($"{(BuildingType)building}") : Icons.Person,
                Level = () => director.IsUnlock() ? Texts.Level(director.level) : "",
                Children =
                [
                    new Widget
                    {
                        Place = Wide(394),
                        Children =
                        [
                            new RarityFrame(director.Look.Rarity)
                            {
                                Place = TopLeft(0, 28, 270, 356),
                                Children =
                                [
                                    glory = new Image(Icons.Glory) { Place = Centre(0, 0, 340, 340), IsGhost = true, Opacity = 0 },
                                    new Showcase(person = director.Look.Stand("Idle"), height: 1.2f, size: 1.75f) { Place = Fill(14) },
                                ],
                            },
                            new Widget
                            {
                                Place = TopRight(0, 28, 344, 356),
                                Layout = Column(gap: 14),
                                Children =
                                [
                                    .. director.directorData.effect.Select((_, i) => new EffectRow(director, i)),
                                    new ProgressBar(() => director.CardShare, SayCards) { Place = Wide(36) },
                                    new Text(SayWhy, Styles.Plain) { Place = Wide(100), Wraps = true, Align = Align.Centre },
                                ],
                            },
                        ],
                    },
                    Button(Icons.Coin, Texts.LevelUp, director.GetCurLevelNeedCoinCount, () => director.IsUnlock() && !director.IsFullLevel()),
                    Button(card, Texts.Hire, director.GetCurLevelNeedCardCount, () => director.directorState == DirectorState.HoldButLock),
                ],
            },
        ];
    }

    /// <summary>He is pleased with himself; with the first level he gets his colours.</summary>
    public void Celebrate(int level)
    {
        StopRoutines();
        Run(Rejoice(level == 1 ? Motions.Ascension : Motions.Upgrade));
        glory.Angle = 0;
        glory.FadeTo(1, 0.2f);
        glory.TurnTo(50, 3, Ease.Out);
    }

    protected override void OnRead()
    {
        base.OnRead();
        person.Tint = director.IsUnlock() ? default : new(0x8A, 0x84, 0x80, 0xC0);
    }

    private async Routine Rejoice(Motion motion)
    {
        isCelebrating = true;
        try
        {
            person.Play(motion);
            await RealSeconds(motion.Seconds);
        }
        finally
        {
            isCelebrating = false;
        }
        Rest();
    }

    private void Rest()
    {
        person.Play(Motions.Idle);
        glory.FadeTo(0, 0.4f);
    }

    private void Rise()
    {
        if (isCelebrating) return;
        if (Upgrade([]) || director.GetMissing() is not { Count: > 0 } missing) return;
        UIManager.Get<ResourcesTips>().ShowTips(() => Upgrade(missing), Texts.CardsAreMissing, missing, "Director");
    }

    /// <param name="bought">What has been bought for it with diamonds.</param>
    private bool Upgrade(List<ResourcesUsed> bought)
    {
        int id = director.directorData.id;
        if (!DirectorManager.Instance.DirectorUpgrade(id)) return false;
        SDKLog.GetDirectorLog(id, director.level, Sum(isCoin: false), Sum(isCoin: true));
        return true;

        Currency Sum(bool isCoin) => bought.Find(part => part.resourceType == ResourcesType.Coin == isCoin)?.currency ?? new Currency();
    }

    private PriceButton Button(Icon icon, Func<Phrase> label, Func<int> price, Func<bool> isDue) =>
        new(new Price(icon, () => $"{price()}", director.IsCanUpGrade), Rise) { Place = Centre(0, 0, 300, 92), Label = label, ShownIf = isDue };

    private Phrase SayCards() => director.IsFullLevel() ? Texts.Max() : Texts.CardsHeld(director.exp, director.GetCurLevelNeedCardCount());

    private Phrase SayWhy() => director.directorState switch
    {
        DirectorState.FullLevel => Texts.BestOfAll(),
        DirectorState.Lock => director.GetUnlockStr(),
        _ => director.Look.Fame,
    };
}
