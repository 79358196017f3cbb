namespace Game;

/// <summary>A race begins: who takes part, and what there is to win.</summary>
public sealed class RaceStartPage : Card
{
    public RaceStartPage(Race race, Func<float> secondsLeft, Action join, Action close) : base(Texts.RaceTitle, close)
    {
        Place = Centre(0, -30, 714);
        SecondsLeft = secondsLeft;
        Children =
        [
            new RaceView(race) { Place = Wide(690), Clips = true, IsRunning = false },
            new Text(Texts.RaceRules, Styles.Plain) { Place = Wide(58, 10), Align = Align.Centre, Wraps = true },
            new RacePrizes(race),
            new GreenButton(Texts.JoinRace, join) { OwnSize = new(330, 88) },
        ];
    }
}

/// <summary>The race itself.</summary>
public sealed class RacePage : Card
{
    public RacePage(Race race, Func<float> secondsLeft, Action draw, Action close) : base(Texts.RaceTitle, close)
    {
        Place = Centre(0, -30, 714);
        SecondsLeft = secondsLeft;
        Children =
        [
            new RaceView(race) { Place = Wide(716), Clips = true },
            new RacePrizes(race),
            new ListRow(Icons.ThemedGachaCoin, Texts.DrawIsStep, new GreenButton(() => Texts.Draw(stake: 1), draw) { OwnSize = new(200, 76) })
            {
                Place = Wide(96),
            },
        ];
    }
}

/// <summary>The race is over. The player takes what his place brings.</summary>
public sealed class RaceEndPage : Card
{
    public RaceEndPage(Race race, Action claim) : base(Texts.RaceTitle, claim)
    {
        Place = Centre(0, -10, 660);
        Children =
        [
            new Image(Skins.Podium)
            {
                Place = Wide(430),
                Clips = true,
                Children =
                [
                    new Image(Icons.Glory) { Place = Centre(0, 40, 820, 820), IsGhost = true, Opacity = 0.8f },
                    new Showcase(new RacePodium(race), height: 1.36f, size: 1.9f) { Place = Fill() },
                ],
            },
            new Text(() => Texts.YourPlace(race.PlaceOf(0)), Styles.BigTitle) { Place = Wide(84), Align = Align.Centre },
            new Widget
            {
                Place = Centre(),
                Layout = Row(gap: 22),
                Children = [.. race.Prize.Select(prize => new RewardTile(prize, () => RewardState.Ready, claim) { OwnSize = new(124, 124) })],
            },
            new RewardButton(Texts.TakeEverything, claim, Icons.Gift) { OwnSize = new(330, 88) },
        ];
    }
}

/// <summary>What the places bring. The player's own stands out.</summary>
public sealed class RacePrizes : Widget
{
    public RacePrizes(Race race)
    {
        Place = Wide(126);
        Layout = Shares(gap: 10);
        Children = [.. race.Rewards.Select((rewards, i) => new Image(Skins.Row)
        {
            Place = Wide(126),
            Look = () => race.Player.Points > 0 && race.Prize == rewards ? Skins.ChosenTile : Skins.Row,
            Children =
            [
                new Image(Icons.Place(i + 1))
                {
                    Place = Top(-16, 58, 58),
                    Children = [new Text(() => Places(race, i), Styles.Badge) { Place = Centre(0, 1, 44), Align = Align.Centre }],
                },
                new Widget
                {
                    Place = Bottom(8),
                    Layout = Row(gap: 4),
                    Children = [.. rewards.Select(reward => new Widget
                    {
                        OwnSize = new(66, 78),
                        Children =
                        [
                            new BrixImage(reward) { Place = Top(0, 56, 56) },
                            new Text(() => Texts.Amount(reward.eType, reward.GetCurrency()), Styles.Badge) { Place = Bottom(0, 66), Align = Align.Centre },
                        ],
                    })],
                },
            ],
        })];
    }

    private static Phrase Places(Race race, int reward) => reward + 1 < race.Rewards.Length ? $"{reward + 1}" : $"{reward + 1}–{race.Racers.Count}";
}
