namespace Tables.Upgrades;

/// <summary>Every director of the table has been drawn, is as rare as he looks, and does something that can be named.</summary>
public sealed class DirectorsAreKnown : TableRule
{
    public override IEnumerable<string> FindBreaks(TableSet tables)
    {
        foreach (var row in tables.Get<DirectorJsonData>().SelectMany(table => table.Table.directorDatas))
        {
            if (Array.Find(DirectorLooks.All, who => who.Id == row.id) is not { } look) yield return $"director {row.id}: nobody has drawn him.";
            else if (look.Rarity != (Rarity)row.quality) yield return $"director {row.id} is {row.quality} and looks {look.Rarity}.";
            foreach (var effect in row.effect.Where(effect => effect != DirectorEffectType.Normal && !HasName(effect)))
                yield return $"director {row.id}: {effect} has no name.";
        }

        bool HasName(DirectorEffectType effect) => tables.Languages.Values.All(language => language.ContainsKey($"DirectorEffect_{effect}"));
    }
}
