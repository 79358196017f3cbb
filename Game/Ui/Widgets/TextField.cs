namespace Game;

/// <summary>Where the player writes something. The pencil says so before he has touched it.</summary>
public sealed class TextField : TextInput
{
    public TextField(Func<Phrase> hint) : base(Skins.Field, Skins.Caret, Styles.Plain)
    {
        OwnSize = new(320, 64);
        Hint = hint;
        Children = [new Image(Icons.Pencil) { Place = Right(12, 40, 40), IsGhost = true, ShownIf = () => !IsSelected }];
    }
}
