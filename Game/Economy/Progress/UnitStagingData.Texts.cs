namespace Game;

// What it is called and how it looks in the panels. Units of one type may share a text or have one each, told apart by their number.
public sealed partial class UnitStagingData
{
    public string Icon => Table.ChangeIconName != "" ? Table.ChangeIconName : Key(IsUnlock ? texts.Icon : texts.Lock_Icon);

    /// <summary>The unit's name in the player's language.</summary>
    public string Name
    {
        get
        {
            string name = Texts.Of(Key(IsUnlock ? texts.Name_LanguageId : texts.Lock_Name_LanguageId));
            if (!Table.NeedNameNumber) return name;
            return Table.NeedIconNameNumber ? $"{name} {Number}" : name.Replace("{0}", $"{Number}");
        }
    }

    /// <summary>What it is good for, in the player's language.</summary>
    public string Description
    {
        get
        {
            if (IsEvolve && IsUnlock) return Texts.Of(Key(texts.Evolve_Des_LanguageId));
            bool hasOwn = Table is { NeedIconNameNumber: true, ChangeDesName: not "" } && (IsUnlock || texts.Lock_Des_LanguageId == texts.Des_LanguageId);
            return Texts.Of(hasOwn ? Table.ChangeDesName : Key(IsUnlock ? texts.Des_LanguageId : texts.Lock_Des_LanguageId));
        }
    }

    private int Number => UnitId - UnitTypeId * 100;

    private string Key(string key) => Table.NeedIconNameNumber ? $"{key}{Number}" : key;
}
