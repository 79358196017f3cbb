namespace Game;

/// <summary>Who works in a house, and the buttons that send one more nun or call one home.</summary>
public sealed class StaffRow : Image
{
    public StaffRow(Crew crew) : base(Skins.Row)
    {
        Place = Wide(84);
        Children =
        [
            new Text(Texts.People, Styles.Small) { Place = TopLeft(16, 12, 122, 24), Align = Align.Left },
            new Text(() => $"{crew.Working()}/{crew.Open}", Styles.Heading) { Place = BottomLeft(16, 12, 122, 36), Align = Align.Left },
            new CrewRow(crew, width: 520) { Place = Right(12) },
            new Badge(() => crew.CanGrow ? crew.Free() : 0) { Place = TopRight(4, 3, 32, 32) },
        ];
    }
}
