namespace Tests;

/// <summary>What the tests start as a program of its own, to kill it.</summary>
public static class Program
{
    public static void Main(string[] args) => Scribbler.Run(args[0]);
}
