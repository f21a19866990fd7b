using System.Runtime.InteropServices;
using Microsoft.Win32;

namespace ZentrikFootball.Desktop;

/// <summary>
/// Hears when the system asks the program to end: at a shutdown, by Ctrl+C or with its terminal. The system's signal arrives on a thread
/// of its own and would end the program when that thread returns, so it is held there until the game has saved.
/// </summary>
sealed class TerminationRequest : IDisposable
{
    /// <summary>After this time the program no longer answers, and ends as it is.</summary>
    static readonly TimeSpan longestSaving = TimeSpan.FromSeconds(30);

    readonly ManualResetEventSlim hasSaved = new();
    readonly PosixSignalRegistration terminate, interrupt, hangUp;
    volatile bool isReceived;

    public TerminationRequest()
    {
        terminate = PosixSignalRegistration.Create(PosixSignal.SIGTERM, Hold);
        interrupt = PosixSignalRegistration.Create(PosixSignal.SIGINT, Hold);
        hangUp = PosixSignalRegistration.Create(PosixSignal.SIGHUP, Hold); // A logout sends it right after SIGTERM.
        // Windows sends signals only to programs with a console. SessionEnding would be too early: a shutdown can still be cancelled.
        if (OperatingSystem.IsWindows())
            SystemEvents.SessionEnded += Hold;
    }

    public bool IsReceived => isReceived;

    /// <summary>To be called when everything is saved.</summary>
    public void Dispose()
    {
        hasSaved.Set();
        terminate.Dispose();
        interrupt.Dispose();
        hangUp.Dispose();
        if (OperatingSystem.IsWindows())
            SystemEvents.SessionEnded -= Hold;
    }

    void Hold(PosixSignalContext signal) => signal.Cancel = WaitUntilSaved();

    void Hold(object sender, SessionEndedEventArgs session) => WaitUntilSaved();

    bool WaitUntilSaved()
    {
        isReceived = true;
        return hasSaved.Wait(longestSaving);
    }
}
