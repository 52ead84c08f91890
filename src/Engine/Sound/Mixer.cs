using System.Runtime;

namespace Quorvin.Engine;

/// Mixes all playing sounds. The game adds sounds in free slots, and the mixing thread clears the slots of finished ones, so
/// neither has to wait for the other.
public sealed class Mixer
{
    public const int Rate = 44100;
    const int Places = 64, MostSounds = 48, BlockFrames = 256;

    readonly Playback?[] sounds = new Playback?[Places];
    readonly float[] scratch = new float[BlockFrames * 2];
    readonly AutoResetEvent added = new(false);
    Loudspeakers? loudspeakers;
    double unheard;

    /// Pauses all sounds, for a window that isn't visible.
    public bool Paused { get; set; }

    /// Without a sound card, only the time of the sounds goes on.
    public bool Audible { get; private set; }

    public void OpenLoudspeakers()
    {
        loudspeakers = Loudspeakers.Open(this);
        if (loudspeakers == null) return;
        Audible = true;
        GCSettings.LatencyMode = GCLatencyMode.SustainedLowLatency;     // a long garbage collection would cause a gap in the music
        new Thread(DecodeAhead) { Name = "Sound decoder", IsBackground = true }.Start();
    }

    public void Close()
    {
        loudspeakers?.Dispose();
        Audible = false;
    }

    /// Keeps playing while all other threads of the program are stopped.
    public void PlayThrough(Action pause)
    {
        if (loudspeakers == null) pause();
        else loudspeakers.PlayThrough(pause);
    }

    internal void Add(Playback sound)
    {
        Playback? weakest = null;
        int playing = 0, free = -1;
        for (int i = 0; i < Places; i++)
        {
            if (Volatile.Read(ref sounds[i]) is not { } other) free = i;
            else if (other.State != SoundState.Stopped)
            {
                playing++;
                if (weakest == null || other.Priority < weakest.Priority) weakest = other;
            }
        }
        if (playing >= MostSounds) weakest!.Stop();
        if (free >= 0) Volatile.Write(ref sounds[free], sound);
        else sound.Stop();
        added.Set();
    }

    void DecodeAhead()
    {
        while (Audible)
        {
            Decode();
            added.WaitOne(50);
        }
    }

    void Decode()
    {
        for (int i = 0; i < Places; i++) Volatile.Read(ref sounds[i])?.Decode();
    }

    /// Writes the next stereo samples. Called whenever the sound card needs some, so it mustn't lock or allocate.
    internal void Mix(Span<float> stereo)
    {
        while (stereo.Length > 0)
        {
            var block = stereo[..Math.Min(stereo.Length, scratch.Length)];
            block.Clear();
            for (int i = 0; i < Places; i++)
            {
                if (Volatile.Read(ref sounds[i]) is not { } sound) continue;
                sound.Mix(block, scratch.AsSpan(0, block.Length));
                if (sound.Over) Volatile.Write(ref sounds[i], null);
            }
            Levels.Limit(block);
            stereo = stereo[block.Length..];
        }
    }

    /// The same mix as fast as possible, for tests and recordings.
    public void Render(Span<float> stereo)
    {
        Audible = true;
        for (; stereo.Length > 0; stereo = stereo[Math.Min(stereo.Length, Rate)..])
        {
            Decode();
            Mix(stereo[..Math.Min(stereo.Length, Rate)]);
        }
    }

    internal void Step(float seconds)
    {
        if (Audible) return;
        unheard += seconds * Rate;
        int frames = (int)unheard;
        unheard -= frames;
        for (int i = 0; i < Places; i++)
        {
            sounds[i]?.Skip(frames);
            if (sounds[i] is { Over: true }) sounds[i] = null;
        }
    }
}
