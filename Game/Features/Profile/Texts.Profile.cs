using Net;

namespace Game;

// Who the player is to others, and what he has won.
public static partial class Texts
{
    /// <summary>What another player is called. Those whom everybody knows are written in the letters of the reader.</summary>
    public static Phrase PlayerName(string name) => Rivals.Names.Contains(name) ? Of(name) : name;

    public static Phrase WhoAreYou() => Say("Profile_WhoAreYou");
    public static Phrase ChangeName() => Say("Profile_ChangeName");
    public static Phrase NameLength(int shortest, int longest) => Say("Profile_NameLength", $"{shortest}", $"{longest}");
    public static Phrase SameName() => Say("Toast_NameSameAs");
    public static Phrase NewName() => Say("Toast_UserNameSuccess");
    public static Phrase NewHead() => Say("Toast_UserIconSuccess");
    public static Phrase NameRefused() => Say("Profile_NameRefused");
    public static Phrase NoServerForName() => Say("Profile_NoServer");

    public static Phrase MyCard() => Say("Profile_MyCard");
    public static Phrase ProudestOf() => Say("Profile_ProudestOf");
    public static Phrase NoTrophies() => Say("Profile_NoTrophies");
    public static Phrase KeepTrophies() => Say("Profile_KeepTrophies");
    public static Phrase TrophiesKept() => Say("Text_Honor_Setting_Success");

    public static Phrase HonourWall() => Say("HonorWall_Title");
    public static Phrase NothingWonYet() => Say("HonorWall_Nothing");
    public static Phrase HonourFor(int rank) => rank == 1 ? Say("HonorWall_First") : Say("HonorWall_Top", $"{rank}");
    public static Phrase WhatAPlace() => Say("HonorWall_WhatAPlace");
}
