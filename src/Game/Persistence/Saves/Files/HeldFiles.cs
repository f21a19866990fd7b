using System;
using System.IO;
using System.Threading;

namespace ZentrikFootball;

/// <summary>
/// Repeats what a virus scanner or a sync client gets in the way of: on Windows they hold a file for a moment after it was written. The
/// game stands still meanwhile, so after a second in vain everything is tried only once, until a save succeeds.
/// </summary>
sealed class HeldFiles
{
    const int Pause = 20; // ms
    const int LongestWait = 1000; // ms

    /// <summary>Windows' and Unix' codes for a full disk.</summary>
    const int DiskFull = unchecked((int)0x80070070), NoSpaceLeft = 28;

    int waited;

    public static bool IsDiskFull(Exception fault) => fault.HResult is DiskFull or NoSpaceLeft;

    /// <param name="work">Can be interrupted and repeated at any point.</param>
    public void Try(Action work)
    {
        while (true)
        {
            try
            {
                work();
                return;
            }
            catch (Exception fault) when (CanPass(fault) && waited < LongestWait)
            {
                Thread.Sleep(Pause);
                waited += Pause;
            }
        }
    }

    /// <summary>A save has succeeded.</summary>
    public void Reset() => waited = 0;

    /// <summary>Windows denies access, too, when a file that is in use would be replaced.</summary>
    static bool CanPass(Exception fault) => fault is IOException or UnauthorizedAccessException && !IsDiskFull(fault);
}
