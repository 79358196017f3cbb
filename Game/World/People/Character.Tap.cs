namespace Game;

// People can be tapped wherever they walk, behind walls too.
public partial class Character : ITappable
{
    int ITappable.TapPriority => 10;

    bool ITappable.Tap()
    {
        if (!IsCanClickAddSpeed()) return false;
        ClickAddSpeed();
        return true;
    }
}
