using System.Collections;

namespace Vanta;

/// <summary>A routine that can be paused, stopped and waited for. What it yields holds for the task.</summary>
public sealed class Task
{
    readonly IEnumerator? routine;

    public Task(IEnumerator? routine, bool autoStart)
    {
        this.routine = routine;
        if (autoStart)
            Start();
    }

    public event FinishedHandler? Finished;

    public bool isRunning { get; private set; }
    public bool isPaused { get; private set; }
    public bool isStopped { get; private set; }

    public static Task NewTask(IEnumerator? routine, bool autoStart) => new(routine, autoStart);

    /// <summary>The routine's first step comes with the next frame.</summary>
    public void Start()
    {
        isRunning = true;
        TaskManager.StartTask(Run());
    }

    public void Stop() => (isStopped, isRunning) = (true, false);

    public void Pause() => isPaused = true;

    public void Unpause() => isPaused = false;

    IEnumerator Run()
    {
        yield return null;
        while (isRunning)
        {
            if (isPaused)
                yield return null;
            else if (routine?.MoveNext() == true)
                yield return routine.Current;
            else
                isRunning = false;
        }
        Finished?.Invoke(isStopped);
    }
}
