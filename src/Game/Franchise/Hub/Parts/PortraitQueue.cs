using System;

namespace ZentrikFootball;

/// <summary>
/// Spreads the drawing of portraits over frames. Each takes milliseconds, and a window with a dozen is still sliding in when the
/// last one arrives.
/// </summary>
public sealed class PortraitQueue : Component
{
    const int PerFrame = 4;

    readonly OrderedDictionary<Image, Func<Sprite>> waiting = [];

    public void Add(Image image, Func<Sprite> load) => waiting[image] = load;

    public void Remove(Image image) => waiting.Remove(image);

    protected override void OnLateFrame()
    {
        for (var i = 0; i < PerFrame && waiting.Count > 0; i++)
        {
            var (image, load) = waiting.GetAt(0);
            waiting.RemoveAt(0);
            image.Show(load());
        }
    }
}
