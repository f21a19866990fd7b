namespace Vanta;

/// <param name="manual">True when somebody stopped the task, false when it came to its end.</param>
public delegate void FinishedHandler(bool manual);
