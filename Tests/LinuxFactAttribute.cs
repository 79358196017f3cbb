namespace Tests;

/// <summary>A test of what only Linux has: its desktop, its scripts, or files that can be taken away while they are open.</summary>
internal sealed class LinuxFactAttribute : FactAttribute
{
    public const string Reason = "It needs Linux.";

    public LinuxFactAttribute() => Skip = OperatingSystem.IsLinux() ? null : Reason;
}

/// <inheritdoc cref="LinuxFactAttribute"/>
internal sealed class LinuxTheoryAttribute : TheoryAttribute
{
    public LinuxTheoryAttribute() => Skip = OperatingSystem.IsLinux() ? null : LinuxFactAttribute.Reason;
}
