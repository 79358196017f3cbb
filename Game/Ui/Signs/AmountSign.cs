namespace Game;

/// <summary>What was earned somewhere, rising from there. In an event there is a second line.</summary>
internal sealed class AmountSign : Sign
{
    private readonly Line first = new(), second = new();
    private readonly Text times = new("", Styles.Times);

    public AmountSign()
    {
        Layout = Row(gap: 8);
        Children = [new Widget { Layout = Column(), Children = [first, second] }, times];
    }

    public void Say(Vector3 pos, Picture? icon, string amount, float factor = 1, Picture? secondIcon = null, string secondAmount = "")
    {
        (Position, Node.Scale) = (pos, 0.01f);
        first.Say(icon, amount);
        second.Say(secondIcon, secondAmount);
        times.Words = $"X{factor}";
        times.Active = factor > 1;
    }

    private sealed class Line : Widget
    {
        private readonly Image icon = new(null) { OwnSize = new(52, 52) };
        private readonly Text amount = new("", Styles.Money);

        public Line()
        {
            Layout = Row(gap: 8);
            Children = [icon, amount];
        }

        public void Say(Picture? picture, string words)
        {
            (icon.Picture, icon.Active) = (picture, picture is not null);
            (amount.Words, Active) = ("+" + words, words.Length > 0);
        }
    }
}
