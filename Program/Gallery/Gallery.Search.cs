using System.Reflection;
using Screen;

namespace Play;

/// <summary>The picture is two screens wide.</summary>
[AttributeUsage(AttributeTargets.Method)]
public sealed class WideAttribute : System.Attribute;

// Everything is found by its name, so nobody keeps a list: a feature adds a method in a file of its own, and panels, buildings,
// shapes, drawings, motions and particles need not even that.
public static partial class Gallery
{
    private const BindingFlags Static = BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic;

    private const float Readable = 16; // units; smaller words are named

    private static readonly Vector2 Usual = new(750, 1334);

    /// <summary>All words are a third longer, as German ones can be.</summary>
    public static bool IsLong { get; private set; }

    /// <summary>
    /// Writes a picture of everything that is named, and answers whether it knows all of it. Words such as 600x900 set the size of those after them, "long"
    /// and "German" their words.
    /// </summary>
    public static bool Photograph(string[] words)
    {
        Vector2? size = null;
        Language? language = null;
        bool knowsAll = true;
        foreach (var word in words)
        {
            if (word.Split('x') is [var width, var height] && int.TryParse(width, out int x) && int.TryParse(height, out int y)) size = new(x, y);
            else if (word == "long") IsLong = true;
            else if (Array.Find(LanguageManager.All, known => known.LanguageName == word) is { } known) language = known;
            else knowsAll &= Photograph(word, size, language);
        }
        return knowsAll;
    }

    private static bool Photograph(string name, Vector2? size, Language? language)
    {
        if (Find(name) is not { } prepare)
        {
            Console.Error.WriteLine($"Nothing is called {name}.");
            return false;
        }
        bool isWide = prepare.Method.GetCustomAttribute<WideAttribute>() is not null;
        var stage = new Stage { Random = new Random(1) };
        if (language is not null) stage.Device.Language = language.Code;
        if (IsLong) LanguageManager.Instance.Wording = Longer;
        using var window = new Window(stage, name, size ?? (isWide ? Usual with { X = 2 * Usual.X } : Usual), Quality.Fine);
        prepare(stage);
        for (int i = 0; i < 3; i++) window.Frame(1 / 60f);
        var file = $"{name}{(language is null ? "" : $".{language.Code}")}{(IsLong ? ".long" : "")}.png";
        window.Photograph(file);
        Console.WriteLine(file);
        if (!IsLong) return true;
        foreach (var text in stage.Screen.Node.FindAll<Text>().Where(text => text.IsSeen && text.Words.Length > 0 && text.FontSize < Readable))
            Console.WriteLine($"  {text.FontSize:0.0} of {text.Style.Size}: {text.Words}");
        return true;
    }

    /// <summary>What fills a stage with the thing of that name.</summary>
    public static Action<Stage>? Find(string name)
    {
        var entry = typeof(Gallery).GetMethods().FirstOrDefault(method => Is(method, name) && method.GetParameters() is [{ ParameterType: var type }]
            && type == typeof(Stage));
        if (entry is not null) return entry.CreateDelegate<Action<Stage>>();
        if ((FindBuilding(name) ?? FindFair(name) ?? FindTheme(name)) is { } place) return place;
        var types = typeof(HomeWorld).Assembly.GetTypes();
        if (types.FirstOrDefault(type => Is(type, name) && type.IsAssignableTo(typeof(Component)) && !type.IsAbstract) is { } found)
        {
            if (found.IsAssignableTo(typeof(PanelBase))) return stage => Panel(stage, found.Name);
            if (Make(found) is { } make)
                return found.IsAssignableTo(typeof(Widget)) ? stage => ShowWidget(stage, (Widget)make()) : stage => Stand(stage, make());
        }
        if (Enum.TryParse<CharacterType>(name, ignoreCase: true, out var who)) return stage => Meet(stage, who);
        if (Motions.All.FirstOrDefault(motion => motion.Name.Equals(name, StringComparison.OrdinalIgnoreCase)) is { } known)
            return stage => Perform(stage, known);
        if (Icons.All.FirstOrDefault(icon => icon.Key.Equals(name, StringComparison.OrdinalIgnoreCase)).Value is { } icon) return Show(icon);
        return types.Where(type => !type.ContainsGenericParameters).SelectMany(type => type.GetFields(Static))
            .Where(field => Is(field, name) && !field.IsLiteral)
            .Select(field => Show(field.GetValue(null))).FirstOrDefault(show => show is not null);
    }

    private static Action<Stage>? Show(object? thing) => thing switch
    {
        Shape shape => stage => Stand(stage, new Model(shape)),
        Spray spray => stage => Throw(stage, spray),
        Picture picture => stage => ShowWidget(stage, new Image(picture) { OwnSize = new(400, 400) }),
        _ => null,
    };

    private static bool Is(MemberInfo member, string name) => member.Name.Equals(name, StringComparison.OrdinalIgnoreCase);

    private static Func<Component>? Make(Type type)
    {
        var constructor = type.GetConstructors().FirstOrDefault(constructor => constructor.GetParameters().All(parameter => parameter.IsOptional));
        return constructor is null ? null : () => (Component)constructor.Invoke([.. constructor.GetParameters().Select(parameter => parameter.DefaultValue)]);
    }
}
