namespace Game;

// People can be tapped wherever they walk, behind walls too.
public partial class Character : ITappable
{
    int ITappable.TapPriority => 10;

    bool ITappable.Tap()
    {
        if (!IsCanClickAddSpeed()) return false;
        ClickAddSpeed();
        UIWindown.Instance.ShieldFinger(); // the second click of two does not mean what this person has just walked past
        return true;
    }
}
