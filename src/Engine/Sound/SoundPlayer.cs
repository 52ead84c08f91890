namespace Quorvin.Engine;

/// Plays cues, with one volume and one pause for all of them.
public sealed class SoundPlayer
{
    readonly Mixer mixer = World.Current.Sound;
    readonly List<Playback> sounds = [];
    volatile float volume = 1;
    volatile bool paused;

    /// A new sound takes the place of the one before. Otherwise they overlap.
    public bool OneAtATime { get; init; }

    /// When too many sounds play at once, the lowest goes first.
    public int Priority { get; init; }

    public bool Loops { get; set; }

    /// Seconds in which one sound passes into the next.
    public float FadeSeconds { get; set; }

    public float Volume { get => volume; set => volume = value; }
    public bool Paused { get => paused || mixer.Paused; set => paused = value; }

    /// Hears what is played, as long as it is set.
    public Spectrum? Analyser { get; set; }

    public bool IsPlaying => State is SoundState.Preparing or SoundState.Playing;

    /// That of the latest sound, but playing as long as any does.
    public SoundState State => (sounds.FindLast(IsActive) ?? sounds.LastOrDefault())?.State ?? SoundState.Stopped;

    static bool IsActive(Playback sound) => sound.State is SoundState.Preparing or SoundState.Playing;

    /// Null when the sheet has no such cue. That is logged, and what plays goes on.
    public Playback? Play(CueSheet sheet, string cue) => Start(cue, () => sheet.Open(cue, Loops));

    /// Says a line in the wordless voice of a speaker such as "v05".
    public Playback? Speak(string speaker, string line, Mood mood, float pitch = 1) =>
        Start(speaker, () => new ClipSource(Speaker.Get(speaker).Say(line, mood, pitch)));

    Playback? Start(string name, Func<SoundSource> open)
    {
        SoundSource source;
        try { source = open(); }
        catch (Exception e)
        {
            Log.ErrorOnce($"There is no sound '{name}': {e.Message}");
            return null;
        }
        bool passes = OneAtATime && IsPlaying;
        if (passes)
            foreach (var sound in sounds.Where(IsActive)) sound.Stop(FadeSeconds);
        sounds.RemoveAll(sound => sound.Over);
        var started = new Playback(this, source, name, passes ? FadeSeconds : 0);
        sounds.Add(started);
        mixer.Add(started);
        return started;
    }

    public void Stop() => sounds.ForEach(sound => sound.Stop());
}
