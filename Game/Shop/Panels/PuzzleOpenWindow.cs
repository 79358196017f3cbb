namespace Game;

/// <summary>What is in a bag of picture cards.</summary>
public sealed class PuzzleOpenWindow : ContentWindow
{
    protected override Widget[] ContentOf(ResourcesType bag) => [new CardBagContents(bag)];
}
