using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using SDL;
using static SDL.SDL3;

namespace Quorvin.Engine;

/// The stream to the sound card. It asks the mixer whenever the card needs samples.
sealed unsafe class Loudspeakers : IDisposable
{
    /// 9 ms: a sound has to wait for up to one such buffer until it is mixed, and for another one until it is heard.
    const string BufferFrames = "384";
    const int FrameBytes = 2 * sizeof(float), PieceFrames = 256, LongestPause = Mixer.Rate / 4;

    readonly GCHandle mixer;
    SDL_AudioStream* stream;

    Loudspeakers(Mixer mixer) => this.mixer = GCHandle.Alloc(mixer);

    /// Null without a sound card.
    public static Loudspeakers? Open(Mixer mixer)
    {
        SDL_SetHint(SDL_HINT_AUDIO_DEVICE_SAMPLE_FRAMES, BufferFrames);
        if (SDL_InitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO))
        {
            var speakers = new Loudspeakers(mixer);
            var format = new SDL_AudioSpec { format = SDL_AudioFormat.SDL_AUDIO_F32LE, channels = 2, freq = Mixer.Rate };
            speakers.stream = SDL_OpenAudioDeviceStream(SDL_AUDIO_DEVICE_DEFAULT_PLAYBACK, &format, &Fill, GCHandle.ToIntPtr(speakers.mixer));
            if (speakers.stream != null && SDL_ResumeAudioStreamDevice(speakers.stream)) return speakers;
            speakers.Dispose();
        }
        Log.Info($"There is no sound: {SDL_GetError()}");
        return null;
    }

    /// Fills the card's buffer in advance, so that it needs nothing during the pause.
    public void PlayThrough(Action pause)
    {
        SDL_SetAudioStreamGetCallback(stream, null, 0);
        Put((Mixer)mixer.Target!, stream, LongestPause);
        pause();
        SDL_SetAudioStreamGetCallback(stream, &Fill, GCHandle.ToIntPtr(mixer));
    }

    public void Dispose()
    {
        SDL_DestroyAudioStream(stream);
        SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO);
        mixer.Free();
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static void Fill(nint mixer, SDL_AudioStream* stream, int bytesWanted, int bytesInAll) =>
        Put((Mixer)GCHandle.FromIntPtr(mixer).Target!, stream, (bytesWanted + FrameBytes - 1) / FrameBytes);

    static void Put(Mixer mixer, SDL_AudioStream* stream, int frames)
    {
        float* samples = stackalloc float[2 * PieceFrames];
        for (; frames > 0; frames -= PieceFrames)
        {
            int piece = Math.Min(frames, PieceFrames);
            mixer.Mix(new(samples, 2 * piece));
            SDL_PutAudioStreamData(stream, (nint)samples, piece * FrameBytes);
        }
    }
}
