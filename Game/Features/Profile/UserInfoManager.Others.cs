using Net;

namespace Game;

public sealed partial class UserInfoManager
{
    /// <summary>The players of the last ranking.</summary>
    public IReadOnlyList<PlayerInfo> Others { get; set; } = [];

    /// <summary>
    /// As many other players as are asked for, all different. Those from the ranking come first, then some one has only heard of, then strangers.
    /// </summary>
    public static List<PlayerInfo> GetOtherPlayerInfos(int count)
    {
        var heardOf = Rivals.Names.Select(static name => new PlayerInfo(name, Stage.Current.Random.Next(HeadIcons.Count) + 1));
        return [.. Shuffle(Instance.Others).Concat(Shuffle(heardOf)).Concat(Strangers()).DistinctBy(static player => player.name).Take(count)];

        static IEnumerable<PlayerInfo> Strangers()
        {
            while (true) yield return new(ToolUtility.GenerateSurname(), Stage.Current.Random.Next(HeadIcons.Count) + 1);
        }

        static PlayerInfo[] Shuffle(IEnumerable<PlayerInfo> players)
        {
            PlayerInfo[] shuffled = [.. players];
            Stage.Current.Random.Shuffle(shuffled);
            return shuffled;
        }
    }
}
