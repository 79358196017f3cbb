namespace Game;

/// <summary>A sign over somebody's head; its icon has the same name.</summary>
public enum EmojiType
{
    Happy = 0,
    Grinning = 1,
    Smiling = 2,
    Partying = 3,
    Angry = 4,
    Slightly = 5,
    Sleep = 6,
    Yawning = 7,
    ColdFace = 8,
    Fearful = 9,
    Flexed = 10,
    Symbols = 11,
    Dead = 12,
    Knife = 13,
    FallIll = 14,
    smiling_face = 15,
    NeedBed = 16,
    Syringe = 17,
    Pill = 18,
    Stethoscope = 19,
    Wheat = 20,
    Sword = 21,
    NeedVipBed = 22,
    Eat_1 = 23,
    Eat_2 = 24,
    NeedSpace = 25,
    Terrified_1 = 26,
    Terrified_2 = 27,
    KnifeTable = 28,
    LiveHouseRunOut_1 = 29,
    LiveHouseRunOut_2 = 30,
    NeedCart = 31,
}

/// <summary>A feeling or a need, shown by one of several signs.</summary>
public enum EmojiGroupType
{
    Happy = 0,
    Angry = 1,
    Sleepy = 2,
    Cold = 3,
    Sicken = 4,
    SeekDoctor = 5,
    VIPNoRoom = 6,
    Eat = 7,
    Terrified = 8,
    Knife = 9,
    LiveHouseRunOut = 10,
}
