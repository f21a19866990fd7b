using System.Collections;

namespace ZentrikFootball.Workbench;

/// <summary>2,000 active objects: every second one turns about its parent each frame, half of these run a routine as well.</summary>
sealed class WorldBenchmark : IBenchmark
{
    const int Objects = 2000;

    public string Name => "world";

    public string Budget => "under 1 ms, 0 bytes (2,000 objects, 500 routines)";

    sealed class Spinner : Component
    {
        protected override void OnFrame() => Transform.LocalRotation *= Quaternion.CreateFromAxisAngle(Vector3.UnitY, .01f);

        public IEnumerator ResetPositionForever()
        {
            while (true)
            {
                Transform.LocalPosition = Vector3.Zero;
                yield return null;
            }
        }
    }

    public Action Prepare()
    {
        SceneObject? parent = null;
        for (var i = 0; i < Objects; i++)
        {
            var item = new SceneObject($"object {i}", parent ? parent.Transform : null);
            if (i % 2 == 0 && item.Add<Spinner>() is var spinner && i % 4 == 0)
                spinner.StartRoutine(spinner.ResetPositionForever());
            parent = i % 10 == 0 ? item : parent;
        }
        return World.Current.Step;
    }
}
