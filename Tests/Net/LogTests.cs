using System.Collections.Concurrent;
using System.Diagnostics;
using Net;

namespace Tests;

public sealed class LogTests
{
    [Fact]
    public void Entries_are_handed_out_in_order_and_a_fault_costs_only_the_rest_of_one()
    {
        var told = new ConcurrentQueue<string>();
        Action<string> stumble = text =>
        {
            if (text == "a") throw new InvalidOperationException("The disk is full.");
        };
        var log = new Log { eventDebug = told.Enqueue + stumble + (text => told.Enqueue($"{text} again")), eventWarn = told.Enqueue };
        log.Debug("a");
        log.Enqueue("LOUD", "b");
        log.Warn("c");
        log.Debug("d");
        log.Shutdown();
        log.Warn("e");
        Assert.Equal(["a", "c", "d", "d again"], told);
    }

    [Fact]
    public void A_slow_listener_holds_up_the_end_for_a_second_at_most()
    {
        var log = new Log { eventDebug = _ => Thread.Sleep(5000) };
        log.Debug("a");
        long begun = Stopwatch.GetTimestamp();
        log.Shutdown();
        Assert.InRange(Stopwatch.GetElapsedTime(begun).TotalSeconds, 0.9, 4.5);
    }
}
