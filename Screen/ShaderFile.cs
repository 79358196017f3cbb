using Raylib_cs;

namespace Screen;

/// <summary>A part of the program is missing or damaged without which it cannot show anything, not even that.</summary>
public sealed class DamagedPartException(string part) : Exception($"The game cannot start, because a part of it is damaged. Please install it again. ({part})");

/// <summary>The small programs by which the graphics card paints.</summary>
internal static class ShaderFile
{
    public static string Read(string name)
    {
        try
        {
            return File.ReadAllText(Path.Combine(AppContext.BaseDirectory, "shaders", name));
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException)
        {
            throw new DamagedPartException(name);
        }
    }

    /// <param name="name">The file that is to be named if they are damaged.</param>
    public static Shader Compile(string? vertex, string fragment, string name)
    {
        var shader = Raylib.LoadShaderFromMemory(vertex, fragment);
        return shader.Id == 0 || shader.Id == Rlgl.GetShaderIdDefault() ? throw new DamagedPartException(name) : shader;
    }

    public static Shader Load(string fragment) => Compile(null, Read(fragment), fragment);
}
