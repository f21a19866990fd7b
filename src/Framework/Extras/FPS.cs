using System;

namespace Vanta;

/// <summary>Shows the highest, the mean and the lowest frame rate of the last frames.</summary>
public sealed class FPS : SingletonBehaviour<FPS>
{
    /// <summary>Cached, so that showing a number doesn't allocate.</summary>
    static readonly string[] stringsFrom00To99 = [.. Enumerable.Range(0, 100).Select(static number => number.ToString("00"))];

#if DEBUG
    const bool IsDevelopmentBuild = true;
#else
    const bool IsDevelopmentBuild = false;
#endif

    int[] fpsBuffer = [];
    int fpsBufferIndex;

    /// <summary>Hides its object in release builds.</summary>
    public bool developmentBuildsOnly { get; set; }

    /// <summary>The number of frames sampled.</summary>
    public int frameRange { get; set; } = 60;
    public Label? highestFPSLabel { get; set; }
    public Label? averageFPSLabel { get; set; }
    public Label? lowestFPSLabel { get; set; }

    /// <summary>From the highest rate to the lowest; the first that is reached colors the label.</summary>
    public FPSColor[] coloring { get; set; } = [];

    public int averageFPS { get; private set; }
    public int highestFPS { get; private set; }
    public int lowestFPS { get; private set; }

    protected override void OnCreated()
    {
        if (developmentBuildsOnly)
            SceneObject.SetActive(IsDevelopmentBuild);
    }

    protected override void OnFrame()
    {
        frameRange = int.Max(frameRange, 1);
        if (fpsBuffer.Length != frameRange)
            (fpsBuffer, fpsBufferIndex) = (new int[frameRange], 0);
        fpsBuffer[fpsBufferIndex] = (int)(1 / SceneObject.World.Display.RenderDeltaTime);
        fpsBufferIndex = (fpsBufferIndex + 1) % frameRange;
        highestFPS = fpsBuffer.Max();
        lowestFPS = fpsBuffer.Min();
        averageFPS = (int)fpsBuffer.Average();
        Display(highestFPSLabel, highestFPS);
        Display(averageFPSLabel, averageFPS);
        Display(lowestFPSLabel, lowestFPS);
    }

    void Display(Label? label, int fps)
    {
        if (!label)
            return;
        label.Text = stringsFrom00To99[int.Clamp(fps, 0, 99)];
        if (Array.FindIndex(coloring, entry => entry.minimumFPS <= fps) is >= 0 and var reached)
            label.Color = coloring[reached].color;
    }
}
