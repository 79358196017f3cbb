using Bench;
using Play;

if (AsPlayed.IsNeeded) return AsPlayed.Run(args);

// With a place and a panel it tells how long that takes there to open for the first time.
if (args is [var place, var panelName] && Enum.TryParse<Panels.World>(place, out var world))
{
    var (picture, whole) = Panels.Open(world, [panelName])[0];
    Console.WriteLine($"{picture.Milliseconds} {whole.Milliseconds}");
    return 0;
}

// With names of the gallery it tells how long a frame of each takes.
foreach (var name in args)
{
    var shown = new Stage { Random = new Random(1) };
    if (Gallery.Find(name) is not { } prepare) return 1;
    prepare(shown);
    var frame = Measure.FramesWithInterface(shown);
    Console.WriteLine($"{name,-20}{frame.Milliseconds,8:0.000} ms{frame.Bytes,10:0} bytes a frame");
}
if (args.Length > 0) return 0;

// Without, it holds the game to what it promises.
var bars = new Bars();
var start = Measure.Start();
bars.Add("from the start to the world, beyond the game's own waits", start.Seconds, 1.5, "s");
bars.Add("a picture of it, with or without a graphics card", start.MillisecondsEach, 50, "ms");

var panel = Panels.FindSlowest(Panels.World.Home);
bars.Add($"the slowest picture while a panel opens ({panel.Picture.Name})", panel.Picture.Milliseconds, Panels.LongestPicture, "ms");
bars.Add($"from the press until a panel is whole ({panel.Whole.Name})", panel.Whole.Milliseconds, Panels.LongestWait, "ms");

var stage = new Stage { Random = new Random(1) };
stage.Root.Add(new FullHouse());
var simulated = Measure.Frames(stage);
bars.Add("a simulated frame of a full home world", simulated.Milliseconds, 0.14, "ms");
bars.Add("memory made in it, by its events too", simulated.Bytes, 1000, "bytes");
bars.Add("a frame of it in which a level is bought", Measure.Buying(new Stage { Random = new Random(1) }), 1, "ms");

var drawn = Measure.Drawing(stage);
bars.Add("the game's own work on a drawn frame of it", drawn.Milliseconds, 4, "ms");
bars.Add($"draw calls for {drawn.Things} things that move", drawn.Calls, 200, "");

var fair = new Stage { Random = new Random(1) };
Gallery.FairFull(fair);
var fairSimulated = Measure.Frames(fair);
bars.Add("a simulated frame of the fullest harvest fair", fairSimulated.Milliseconds, 0.14, "ms");
bars.Add("memory made in it, by its events too", fairSimulated.Bytes, 1000, "bytes");
var fairPanel = Panels.FindSlowest(Panels.World.Fair);
bars.Add($"the slowest picture there while a panel opens ({fairPanel.Picture.Name})", fairPanel.Picture.Milliseconds, Panels.LongestPicture, "ms");
bars.Add($"from the press until a panel is whole there ({fairPanel.Whole.Name})", fairPanel.Whole.Milliseconds, Panels.LongestWait, "ms");
var fairDrawn = Measure.Drawing(fair);
bars.Add("the game's own work on a drawn frame of it", fairDrawn.Milliseconds, 4, "ms");
bars.Add($"draw calls for {fairDrawn.Things} things that move", fairDrawn.Calls, 200, "");

var days = Measure.Days(hours: 30);
bars.Add("an hour of the world in which everything has been bought", days.Seconds, 30, "s");
bars.Add("memory that thirty hours of it leave behind", days.Kilobytes, 1000, "KB");
Console.WriteLine($"Rows in s and ms hold on a quiet machine. This one left the bench {Measure.Share():P0} of its processors.");
return bars.AreMet ? 0 : 1;
