namespace Game;

/// <summary>
/// Everything by which one world looks unlike another. The grounds, the buildings and the people ask the theme for it and never in which world they are,
/// so whatever is built once stands in all of them.
/// </summary>
public sealed partial record Theme
{
    /// <summary>The look of the world that runs; before there is one, that of the first.</summary>
    public static Theme Now => GameManager.IsNull() ? Themes.Bright : GameManager.Instance.Theme;

    /// <summary>The ground and all that lies round it.</summary>
    public required Func<Area, Node[]> Land { get; init; }

    /// <summary>The stones of the streets and their kerb.</summary>
    public required (Colour Stone, Colour Kerb) Paving { get; init; }

    /// <summary>What is planted at a point: its number and chance make it a little different from the next one.</summary>
    public required Func<Vector3, int, Random, Node> Tree { get; init; }

    public required Shape Bush { get; init; }
    public required Shape FlowerBed { get; init; }
    public required Shape Lamp { get; init; }
    public required Shape Fence { get; init; }
    public required Shape Gate { get; init; }

    /// <summary>What carries the boards with words and pictures.</summary>
    public required Shape Signpost { get; init; }

    /// <summary>What stands in the middle of the round places, in turn.</summary>
    public required Func<Node>[] Centres { get; init; }

    /// <summary>What drifts through the air.</summary>
    public required Func<Node> Air { get; init; }

    /// <summary>What lives among these flowers and on these meadows.</summary>
    public required Func<IEnumerable<Vector3>, IEnumerable<Vector3>, Node> Life { get; init; }

    /// <summary>How icy the ill are until a doctor thaws them, from 0 to 1.</summary>
    public float FrostOfTheIll { get; init; } = 0.6f;

    /// <summary>What is put up for a patient who waited too long.</summary>
    public Func<Node> Grave { get; init; } = () => new Tombstone();

    /// <summary>Places that only this world has.</summary>
    public Func<Node[]> Sights { get; init; } = () => [];

    /// <summary>The ground they take, where nothing grows.</summary>
    public Area[] Clearings { get; init; } = [];

    /// <summary>Carriages glide over the ground here instead of rolling.</summary>
    public bool HasSleighs { get; init; }

    /// <summary>What a room's own colours turn into here.</summary>
    public Func<Colour, Colour> Wall { get; init; } = colour => colour;

    /// <inheritdoc cref="Wall"/>
    public Func<Colour, Colour> Floor { get; init; } = colour => colour;

    /// <summary>What lies on the walls of a room of that width, depth and colour, and hangs on them.</summary>
    public Action<MeshBuilder, RoomPlan> OnWalls { get; init; } = (_, _) => { };

    /// <summary>What stands beside a room.</summary>
    public Func<RoomPlan, Node[]> BesideRooms { get; init; } = _ => [];

    /// <summary>How things of every world look here, those of the buildings among them; null leaves them as they are.</summary>
    public Func<Node, Shape, Shape>? Guise { get; init; }

    /// <summary>Visitors freeze until they get warm clothes, and leave footprints in the snow.</summary>
    public bool IsFreezing { get; init; }

    /// <summary>What visitors come in, and what the house gives them.</summary>
    public Func<Look, Clothes?> Arriving { get; init; } = look => look.Everyday;

    /// <inheritdoc cref="Arriving"/>
    public Func<Look, Clothes?> Leaving { get; init; } = look => look.Everyday;

    /// <summary>What everybody wears, and what those who work here wear besides.</summary>
    public (PropName[] Everybody, PropName[] Staff) Worn { get; init; } = ([], []);

    public required Daylight Daylight { get; init; }

    /// <summary>Lets the stage look like this; what is built from now on belongs to it.</summary>
    public void Apply(Stage stage, float lateness = Daylight.Noon)
    {
        stage.Drawables.Guise = Guise;
        Daylight.Shine(stage.Drawables.Light, lateness);
    }
}

/// <summary>A room as its walls see it: from the middle to the outer walls, its accent colour, and the middles of its windows.</summary>
public readonly record struct RoomPlan(float X, float Z, Colour Trim, float[] Windows);
