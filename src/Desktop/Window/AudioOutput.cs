using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using SDL;
using static SDL.SDL3;

namespace ZentrikFootball.Desktop;

/// <summary>Streams a world's audio mix to the sound device. Without one the game is silent.</summary>
sealed unsafe class AudioOutput : IDisposable
{
    const int SamplesAtOnce = 2048;

    readonly Display display;
    readonly AudioMixer mixer;
    readonly GCHandle self;
    readonly SDL_AudioStream* stream;
    readonly float[] buffer = new float[SamplesAtOnce];

    public AudioOutput(World world)
    {
        display = world.Display;
        mixer = world.System<AudioMixer>();
        self = GCHandle.Alloc(this);
        var format = new SDL_AudioSpec { format = SDL_AUDIO_F32, channels = 2, freq = AudioClip.Rate };
        if (SDL_InitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO))
            stream = SDL_OpenAudioDeviceStream(SDL_AUDIO_DEVICE_DEFAULT_PLAYBACK, &format, &FillStream, GCHandle.ToIntPtr(self));
        if (stream == null)
        {
            Log.Info($"No sound: {SDL_GetError()}");
            return;
        }
        mixer.HasOutputDevice = true;
        SDL_ResumeAudioStreamDevice(stream);
    }

    public void Dispose()
    {
        if (stream != null)
            SDL_DestroyAudioStream(stream);
        mixer.HasOutputDevice = false;
        self.Free();
    }

    /// <summary>Called on the device's own thread, which must never see an exception.</summary>
    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static void FillStream(IntPtr owner, SDL_AudioStream* stream, int wantedBytes, int totalBytes)
    {
        var speaker = (AudioOutput)GCHandle.FromIntPtr(owner).Target!;
        fixed (float* samples = speaker.buffer)
        {
            for (var wanted = (wantedBytes + 7) / 8 * 2; wanted > 0; wanted -= SamplesAtOnce)
            {
                var count = Math.Min(wanted, SamplesAtOnce);
                if (speaker.display.IsSuspended)
                    speaker.buffer.AsSpan().Clear();
                else
                    speaker.mixer.Mix(speaker.buffer.AsSpan(0, count));
                SDL_PutAudioStreamData(stream, (IntPtr)samples, count * sizeof(float));
            }
        }
    }
}
