using System.Diagnostics;
using System.Runtime.InteropServices;

namespace ZentrikFootball.Playtest;

/// <summary>The processor time of the calling thread, which other programs don't inflate. Outside Linux it is the wall clock.</summary>
public static class ThreadClock
{
    const int ThreadCpuTimeId = 3;

    public static double Milliseconds => OperatingSystem.IsLinux() && GetTime(ThreadCpuTimeId, out var time) == 0
        ? time.Seconds * 1e3 + time.Nanoseconds / 1e6
        : Stopwatch.GetElapsedTime(0).TotalMilliseconds;

    [DllImport("libc", EntryPoint = "clock_gettime")]
    static extern int GetTime(int clock, out TimeSpec time);

    readonly record struct TimeSpec(nint Seconds, nint Nanoseconds);
}
