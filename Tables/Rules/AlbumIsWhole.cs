namespace Tables;

/// <summary>Every card and chapter of the album has a name, and there is a card for every number of stars that a bag can draw.</summary>
public sealed class AlbumIsWhole : TableRule
{
    public override IEnumerable<string> FindBreaks(TableSet tables)
    {
        foreach (var (name, table) in tables.Get<PuzzleJsonData>())
        {
            foreach (var key in Chapters.All.SelectMany(chapter => chapter.Cards.Select(card => card.Key).Prepend(chapter.Key)))
                if (tables.Languages.Values.Any(language => !language.ContainsKey($"Album_{key}"))) yield return $"{name}: {key} has no name.";
            foreach (var bag in table.CardBagDatas)
                foreach (int star in bag.RandomStarProbability.Select(pair => int.Parse(pair.Split(':')[0])))
                    if (!Array.Exists(table.CardDatas, card => card.Star == star)) yield return $"{name}: {bag.Name} draws {star} stars, and no card has them.";
        }
    }
}
