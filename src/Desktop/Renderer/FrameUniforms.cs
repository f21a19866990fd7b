using System.Runtime.InteropServices;
using Silk.NET.OpenGL;

namespace ZentrikFootball.Desktop;

/// <summary>The per-frame uniform block. The layout matches frame.glsl, where each color and direction is padded to four floats.</summary>
[StructLayout(LayoutKind.Sequential)]
readonly struct FrameUniforms
{
    public const uint Binding = 0;

    readonly Matrix4x4 viewProjection, shadowProjection, inverseViewProjection;
    readonly float exposure, hazeDensity, night, seconds, clouds, wetness, snow, targetHeight;
    readonly Vector4 eye, sun, sunColor, skyColor, groundColor, hazeColor, horizon, zenith, lampColor, lamp0, lamp1, lamp2;

    // Towards the lamps that throw no shadows; the fourth bank is the "sun" of the night.
    static readonly Vector4 nearRightLamp = new(Vector3.Normalize(new(.6f, .9f, -.5f)), 0);
    static readonly Vector4 farRightLamp = new(Vector3.Normalize(new(.55f, .9f, .6f)), 0);
    static readonly Vector4 farLeftLamp = new(Vector3.Normalize(new(-.6f, .9f, .55f)), 0);

    public FrameUniforms(Atmosphere atmosphere, Matrix4x4 cameraPlace, Matrix4x4 projection, Matrix4x4 shadow, float seconds, int height)
    {
        viewProjection = Camera.CreateView(cameraPlace) * projection;
        shadowProjection = shadow;
        Matrix4x4.Invert(viewProjection, out inverseViewProjection);
        exposure = atmosphere.Exposure;
        hazeDensity = atmosphere.HazeDensity;
        night = atmosphere.Night;
        this.seconds = seconds;
        clouds = atmosphere.Clouds;
        wetness = atmosphere.Wetness;
        snow = atmosphere.Snow;
        targetHeight = height;
        eye = new(cameraPlace.Translation, 1);
        sun = new(Vector3.Normalize(atmosphere.Sun), 0);
        sunColor = new(atmosphere.SunColor, 0);
        skyColor = new(atmosphere.SkyColor, 0);
        groundColor = new(atmosphere.GroundColor, 0);
        hazeColor = new(atmosphere.HazeColor, 0);
        horizon = new(atmosphere.Horizon, 0);
        zenith = new(atmosphere.Zenith, 0);
        lampColor = new(atmosphere.LampColor, 0);
        lamp0 = nearRightLamp;
        lamp1 = farRightLamp;
        lamp2 = farLeftLamp;
    }

    public void Upload(GL gl, uint buffer)
    {
        gl.BindBuffer(BufferTargetARB.UniformBuffer, buffer);
        gl.BufferData(BufferTargetARB.UniformBuffer, [this], BufferUsageARB.StreamDraw);
        gl.BindBufferBase(BufferTargetARB.UniformBuffer, Binding, buffer);
    }
}
