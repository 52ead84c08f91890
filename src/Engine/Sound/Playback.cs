namespace Quorvin.Engine;

/// A single sound of a player.
public sealed class Playback
{
    const float StopSeconds = 0.02f;

    readonly SoundPlayer player;
    readonly SoundSource source;
    readonly string name;

    // The length of the fade-in in frames, or if negative, of the fade-out.
    volatile int fadeFrames;
    volatile bool stopped;
    volatile SoundState state = SoundState.Preparing;

    // The state of the mixing thread: the progress of the fade, and the resulting volume.
    float fade, gain;

    internal Playback(SoundPlayer player, SoundSource source, string name, float fadeIn)
    {
        (this.player, this.source, this.name) = (player, source, name);
        fade = fadeIn > 0 ? 0 : 1;
        fadeFrames = Frames(fadeIn);
    }

    public SoundState State => stopped ? SoundState.Stopped : state;

    /// Milliseconds since the start, in sync with what is heard.
    public long Time => source.Position * 1000 / Mixer.Rate;

    internal int Priority => player.Priority;

    /// The mixer can remove it.
    internal bool Over => state is SoundState.Ended or SoundState.Error;

    public void Stop(float fadeSeconds = StopSeconds)
    {
        fadeFrames = -Frames(fadeSeconds);
        stopped = true;
    }

    static int Frames(float seconds) => Math.Max(1, (int)(seconds * Mixer.Rate));

    /// A damaged file only ends its own sound.
    internal void Decode()
    {
        try { source.Decode(); }
        catch (Exception e)
        {
            Log.ErrorOnce($"The sound {name} cannot be played: {e.Message}");
            state = SoundState.Error;
        }
    }

    /// Adds the next frames to the mix. The scratch memory has the same length as the mix.
    internal void Mix(Span<float> mix, Span<float> scratch)
    {
        if (Over) return;
        int frames = mix.Length / 2;
        float before = gain;
        if (!source.Ready || !Advance(frames) && before == 0)
        {
            if (stopped) state = SoundState.Ended;
            return;
        }
        if (state == SoundState.Preparing) before = gain;
        int read = source.Read(scratch);
        player.Analyzer?.Hear(scratch[..(read * 2)]);
        Levels.Add(scratch[..(read * 2)], mix, before, gain);
        Reach(read < frames);
    }

    /// The same without sound output.
    internal void Skip(int frames)
    {
        if (Advance(frames)) Reach(source.Skip(frames) < frames);
        else if (stopped) state = SoundState.Ended;
    }

    /// Calculates the volume at the end of the next frames. Returns false if the player is paused.
    bool Advance(int frames)
    {
        gain = 0;
        if (player.Paused) return false;
        fade = Math.Clamp(fade + (float)frames / fadeFrames, 0, 1);
        // Uses constant power, so that the volume doesn't drop when one piece fades into another.
        gain = source.Volume * player.Volume * MathF.Sin(fade * MathF.PI / 2);
        return true;
    }

    void Reach(bool end) => state = end || stopped && fade == 0 ? SoundState.Ended : SoundState.Playing;
}
