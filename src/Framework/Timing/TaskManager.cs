using System.Collections;

namespace Vanta;

/// <summary>Tasks run on it and end with it.</summary>
public sealed class TaskManager : SingletonBehaviour<TaskManager>
{
    public static void StartTask(IEnumerator routine) => instance.StartRoutine(routine);
}
