namespace Game;

// What happens while a family sits.
public sealed partial class ChurchesSeat
{
    private const float SeatDepth = 0.47f, StillSeconds = 0.5f, SeatHeight = 0.2f;

    private readonly Bar[] barList = [.. Enumerable.Range(0, Pew.MostMembers).Select(_ => SceneCanvas.Instance.GetBar())];

    private static Vector3 SeatOf(Node place) => place.Position + SeatDepth * place.Forward;

    private async Routine DoWork(List<Character> members)
    {
        var lights = members.ConvertAll(Pray);
        Tell(new PrayerBegun());
        try
        {
            await Seconds(StillSeconds);
            float seconds = GetPrayTime();
            await Wait.All(members.Zip(barList, (member, bar) =>
            {
                bar.Position = member.Position + (G.dc.gd.baseData.BarUpFloat + SeatHeight) * Vector3.UnitY;
                return bar.SetBar(0, 1, seconds);
            }));
        }
        finally
        {
            foreach (var light in lights) EffectManager.Instance.HidePrayerFx(light);
        }
        foreach (var member in members) DropItem(isVip: member.Type == CharacterType.VIP);
    }

    /// <summary>Each prays in his own way, and a light shines over him.</summary>
    private Node Pray(Character member)
    {
        member.SetAnimationInt("Prayer", Stage.Random.Next(1, 4));
        member.PlayAnimation("PrayerStar", Stage.Random.NextSingle());
        return EffectManager.Instance.GetPrayerFx(member.Position, member.Node.Turn);
    }

    // The first lesson does not wait for long.
    private float GetPrayTime() =>
        NoviceGuidance.Instance.Family < GuidedFamily.AtTable ? G.dc.gd.baseData.NoviceGuidancePrayTime : churches.WorkTime;

    /// <summary>Everybody pays, and together it is one sum.</summary>
    private static void SitGetMoney(List<Character> group)
    {
        foreach (var member in group)
        {
            member.PlayAnimation("Sit");
            member.Cleanse(Character.Prayed);
        }
        if (group.Count == 0) return;
        var middle = group[group.Count / 2];
        BuildSceneBase.Earn(UpgradeManager.Instance.GetBuildIncome(BuildUnitId.ChurchesIncome, middle.Type) * group.Count, middle.Position, "ChurchesIncome");
    }

    /// <summary>Two neighbours share the point where things for the collection drop.</summary>
    private void DropItem(bool isVip)
    {
        var points = churches.DropPlaces;
        GameSceneManager.Instance.dropCtrl?.IsShowItem([points[Math.Clamp(seatIndex / 2, 0, points.Count - 1)]], BuildUnitId.Churches, isVip);
    }
}
