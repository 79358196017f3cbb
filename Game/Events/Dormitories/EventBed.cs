namespace Game;

/// <summary>A bed of the fair. It begins narrow, and grows wide enough for two.</summary>
public sealed class EventBed : Component
{
    private const float Half = 0.37f, Feet = 180;

    private readonly Scenery narrow, wide;

    public EventBed(int cottage, int number)
    {
        At = Cottage.BedPlace(number);
        Places = [new SleepingPlace(cottage, number), new SleepingPlace(cottage, number)];
        Children = [narrow = Cottage.Bed(cottage, number, isWide: false), wide = Cottage.Bed(cottage, number, isWide: true), Places[0], Places[1]];
        Sleepers = 0;
    }

    /// <summary>The first has the bed to herself as long as it is narrow.</summary>
    public IReadOnlyList<SleepingPlace> Places { get; }

    /// <summary>For how many it has been bought. Without any it isn't there.</summary>
    public int Sleepers
    {
        get;
        set
        {
            field = value;
            (narrow.Active, wide.Active) = (value == 1, value > 1);
            Places[0].Move(value > 1 ? -Half : 0);
            Places[1].Move(Half);
        }
    }

    /// <summary>What one sees of it now.</summary>
    internal Node Look => Sleepers > 1 ? wide : narrow;

    /// <summary>One half of it, with what lies and floats over the nun who sleeps there.</summary>
    public sealed class SleepingPlace : Component
    {
        private static readonly Vector3 Step = new(0, 0, 1.75f);

        private readonly Node sleep;
        private Character? sleeper;

        internal SleepingPlace(int cottage, int bed)
        {
            Yaw = Feet;
            Children = [sleep = new Node("Sleep")
            {
                Active = false,
                Children = [new Model(Furniture.Covers[(bed + cottage) % Furniture.Covers.Length]), new SleepSign { At = new(0, 1.2f, -0.7f) }],
            }];
        }

        /// <summary>Where one gets in and out.</summary>
        public Vector3 Beside => Position + Vector3.Transform(Step, Node.Turn);

        internal void LieDown(Character nun)
        {
            (sleeper, sleep.Active, nun.Outfit) = (nun, true, Outfit.Bed);
            nun.Stand(Position, Node.Forward);
            nun.PlayAnimationNow("Sleep");
        }

        internal void GetUp()
        {
            if (sleeper is not { } nun) return;
            (sleeper, sleep.Active, nun.Outfit) = (null, false, Outfit.Everyday);
            nun.Stand(Beside, Node.Forward);
        }

        internal void Move(float x)
        {
            At = new(x, 0, 0);
            sleeper?.Stand(Position, Node.Forward);
        }
    }
}
