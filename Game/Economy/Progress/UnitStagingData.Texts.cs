namespace Game;

// What it is called and how it looks in the panels. Units of one type may share a text or have one each, told apart by their number.
public sealed partial class UnitStagingData
{
    public string Icon => m_data.ChangeIconName != "" ? m_data.ChangeIconName : Key(IsUnlock ? texts.Icon : texts.Lock_Icon);

    /// <summary>Its name in the player's language.</summary>
    public string Name_LanguageId
    {
        get
        {
            string name = Texts.Of(Key(IsUnlock ? texts.Name_LanguageId : texts.Lock_Name_LanguageId));
            if (!m_data.NeedNameNumber) return name;
            return m_data.NeedIconNameNumber ? $"{name} {Number}" : name.Replace("{0}", $"{Number}");
        }
    }

    /// <summary>What it is good for, in the player's language.</summary>
    public string Des_LanguageId
    {
        get
        {
            if (IsEvolve && IsUnlock) return Texts.Of(Key(texts.Evolve_Des_LanguageId));
            bool hasOwn = m_data is { NeedIconNameNumber: true, ChangeDesName: not "" } && (IsUnlock || texts.Lock_Des_LanguageId == texts.Des_LanguageId);
            return Texts.Of(hasOwn ? m_data.ChangeDesName : Key(IsUnlock ? texts.Des_LanguageId : texts.Lock_Des_LanguageId));
        }
    }

    private int Number => UnitId - UnitTypeId * 100;

    private string Key(string key) => m_data.NeedIconNameNumber ? $"{key}{Number}" : key;
}
