namespace Bench;

/// <summary>Prints a row for each promise: what was measured and what it may be at most.</summary>
public sealed class Bars
{
    public bool AreMet { get; private set; } = true;

    public void Add(string what, double measured, double most, string unit)
    {
        bool isMet = measured <= most;
        AreMet &= isMet;
        Console.WriteLine($"{(isMet ? "ok " : "BAD")}  {what,-66}{measured,10:0.###} {unit,-6}at most {most:0.###} {unit}");
    }
}
