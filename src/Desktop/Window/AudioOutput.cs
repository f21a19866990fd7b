using System.Collections;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using SDL;
using static SDL.SDL3;

namespace ZentrikFootball.Desktop;

/// <summary>Streams a world's audio mix to the sound device. Without one the game is silent until one is connected.</summary>
sealed unsafe class AudioOutput : IDisposable
{
    const int SamplesAtOnce = 2048;

    /// <summary>With less, a busy computer leaves gaps.</summary>
    const float LeastBufferSeconds = .04f;

    /// <summary>For a device that was connected. The system makes it its default one, which the game opens, a moment later.</summary>
    const int MaxTries = 20;

    static readonly Wait pause = Wait.RealSeconds(.25f);

    readonly World world;
    readonly AudioMixer mixer;
    readonly GCHandle self;
    readonly float[] buffer = new float[SamplesAtOnce];
    SDL_AudioStream* stream;

    public AudioOutput(World world)
    {
        this.world = world;
        mixer = world.System<AudioMixer>();
        self = GCHandle.Alloc(this);
        if (!SDL_InitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO) || !TryOpen())
            Log.Info($"No sound: {SDL_GetError()}");
    }

    /// <summary>To be called when a device was connected. A stream that is open already moves to it by itself.</summary>
    public void OpenNewDevice() => world.Scheduler.Run(OpenDefaultDevice());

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
                if (speaker.world.Display.IsSuspended)
                    speaker.buffer.AsSpan().Clear();
                else
                    speaker.mixer.Mix(speaker.buffer.AsSpan(0, count));
                SDL_PutAudioStreamData(stream, (IntPtr)samples, count * sizeof(float));
            }
        }
    }

    IEnumerator OpenDefaultDevice()
    {
        for (var tries = 0; tries < MaxTries && !TryOpen(); tries++)
            yield return pause;
    }

    bool TryOpen()
    {
        if (stream != null)
            return true;
        var rate = FindDeviceRate();
        SetBufferLength(rate);
        // As stereo most systems spread the sound over all speakers. Opened with its own channels, a device would play it at the front only,
        // and one with more than eight not at all.
        var format = new SDL_AudioSpec { format = SDL_AUDIO_F32, channels = 2, freq = rate };
        stream = SDL_OpenAudioDeviceStream(SDL_AUDIO_DEVICE_DEFAULT_PLAYBACK, &format, &FillStream, GCHandle.ToIntPtr(self));
        if (stream == null)
            return false;
        format.freq = AudioClip.Rate;
        SDL_SetAudioStreamFormat(stream, &format, null);
        mixer.HasOutputDevice = true;
        SDL_ResumeAudioStreamDevice(stream);
        return true;
    }

    /// <summary>At any other rate the system would convert the sound with a longer buffer.</summary>
    static int FindDeviceRate()
    {
        SDL_AudioSpec device = default;
        SDL_GetAudioDeviceFormat(SDL_AUDIO_DEVICE_DEFAULT_PLAYBACK, &device, null);
        return Math.Max(device.freq, AudioClip.Rate);
    }

    /// <param name="rate">Of the opened device: SDL counts the buffer in its samples.</param>
    static void SetBufferLength(int rate)
    {
        var samples = (uint)(rate * LeastBufferSeconds);
        SDL_SetHint(SDL_HINT_AUDIO_DEVICE_SAMPLE_FRAMES, $"{BitOperations.RoundUpToPowerOf2(samples)}");
    }
}
