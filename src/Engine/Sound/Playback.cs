namespace Quorvin.Engine;

/// One sound that a player plays.
public sealed class Playback
{
    const float StopSeconds = 0.02f;

    readonly SoundPlayer player;
    readonly SoundSource source;
    readonly string name;

    // Frames in which the sound comes or, when negative, goes.
    volatile int fadeFrames;
    volatile bool stopped;
    volatile SoundState state = SoundState.Preparing;

    // Where the mixing thread is: a share of the fade, and the volume it makes.
    float fade, gain;

    internal Playback(SoundPlayer player, SoundSource source, string name, float fadeIn)
    {
        (this.player, this.source, this.name) = (player, source, name);
        fade = fadeIn > 0 ? 0 : 1;
        fadeFrames = Frames(fadeIn);
    }

    public SoundState State => stopped ? SoundState.Stopped : state;

    /// Milliseconds since the start, in step with what is heard.
    public long Time => source.Position * 1000 / Mixer.Rate;

    internal int Priority => player.Priority;

    /// The mixer has no more to do with it.
    internal bool Over => state is SoundState.Ended or SoundState.Error;

    public void Stop(float fadeSeconds = StopSeconds)
    {
        fadeFrames = -Frames(fadeSeconds);
        stopped = true;
    }

    static int Frames(float seconds) => Math.Max(1, (int)(seconds * Mixer.Rate));

    /// A damaged file ends its own sound only.
    internal void Decode()
    {
        try { source.Decode(); }
        catch (Exception e)
        {
            Log.ErrorOnce($"The sound {name} cannot be played: {e.Message}");
            state = SoundState.Error;
        }
    }

    /// Adds the next frames to the mix. The scratch memory is as long as the mix.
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
        player.Analyser?.Hear(scratch[..(read * 2)]);
        Levels.Add(scratch[..(read * 2)], mix, before, gain);
        Reach(read < frames);
    }

    /// The same while nobody listens.
    internal void Skip(int frames)
    {
        if (Advance(frames)) Reach(source.Skip(frames) < frames);
        else if (stopped) state = SoundState.Ended;
    }

    /// Works out the volume at the end of the next frames. False when the player pauses.
    bool Advance(int frames)
    {
        gain = 0;
        if (player.Paused) return false;
        fade = Math.Clamp(fade + (float)frames / fadeFrames, 0, 1);
        // In constant power, so that one piece passes into another without a dip.
        gain = source.Volume * player.Volume * MathF.Sin(fade * MathF.PI / 2);
        return true;
    }

    void Reach(bool end) => state = end || stopped && fade == 0 ? SoundState.Ended : SoundState.Playing;
}
