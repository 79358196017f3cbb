namespace Game;

// What is said of him.
public sealed partial class EventDirector
{
    public DirectorLook Look => row.Look;
    public string Name => Texts.Of(row.NameLanguage);

    /// <summary>What everybody says about him.</summary>
    public string Des => Texts.Of(row.DesLanguage);

    /// <summary>What his building makes.</summary>
    public Goods Goods => field ??= Goods.Of(EventUpgradeMgr.Instance.BuildingDic[BuildId].CreateType);

    /// <summary>What he can learn next: how many times as much his building makes thanks to him.</summary>
    public LevelOffer Lesson => field ??= ladder.MakeOffer(Look.Portrait, () => Name, level => $"x{ValueOf(level)}", () => UpgradeBtnClick());

    public DirectorView View => field ??= new(Look, () => Name, () => CurLevel, () => CanUpgarde)
    {
        Card = new(Skins.LeaderFrame, Goods.Plate, Goods.Icon),
        Leads = Goods.Icon,
        Foot = () => new RichText(() => $"<sprite=0> {Lesson.Now()}", Styles.Heading)
        {
            Pictures = [Goods.Icon],
            Place = Foot(19, 32, 12),
            Align = Align.Centre,
        },
    };

    public void Show() => UIManager.Open<EventDirectorUpgardePanel>(panel => panel.Director = this);
}
