namespace Game;

// What is said while a chest is opened.
public static partial class Texts
{
    public static Phrase TapToContinue() => Say("task_TapToContinue");
    public static Phrase TapToOpen() => Say("ChestPanel_TapToOpen");
    public static Phrase WhatWasInside() => Say("ChestPanel_YouGet");
    public static Phrase CardsForYou() => Say("ChestPanel_Cards");
    public static Phrase NewDirector() => Say("ChestPanel_NewDirector");
    public static Phrase New() => Say("ChestPanel_New");
    public static Phrase Wonderful() => Say("ChestPanel_Wonderful");
}
