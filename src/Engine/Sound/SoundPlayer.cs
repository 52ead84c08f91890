namespace Quorvin.Engine;

/// Plays cues, with a shared volume and a shared pause.
public sealed class SoundPlayer
{
    readonly Mixer mixer = World.Current.Sound;
    readonly List<Playback> sounds = [];
    volatile float volume = 1;
    volatile bool paused;

    /// A new sound replaces the current one. Otherwise they overlap.
    public bool OneAtATime { get; init; }

    /// If too many sounds play at once, those with the lowest priority stop first.
    public int Priority { get; init; }

    public bool Loops { get; set; }

    /// The length of a cross-fade in seconds.
    public float FadeSeconds { get; set; }

    public float Volume { get => volume; set => volume = value; }
    public bool Paused { get => paused || mixer.Paused; set => paused = value; }

    /// Analyzes the sound as long as it is set.
    public Spectrum? Analyzer { get; set; }

    public bool IsPlaying => State is SoundState.Preparing or SoundState.Playing;

    /// The state of the latest sound, or Playing as long as any sound does.
    public SoundState State => (sounds.FindLast(IsActive) ?? sounds.LastOrDefault())?.State ?? SoundState.Stopped;

    static bool IsActive(Playback sound) => sound.State is SoundState.Preparing or SoundState.Playing;

    /// Null if the sheet has no such cue. This is logged, and the current sound continues.
    public Playback? Play(CueSheet sheet, string cue) => Start(cue, () => sheet.Open(cue, Loops));

    /// Speaks a line in the wordless voice of a speaker such as "v05".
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
        bool replaces = OneAtATime && IsPlaying;
        if (replaces)
            foreach (var sound in sounds.Where(IsActive)) sound.Stop(FadeSeconds);
        sounds.RemoveAll(sound => sound.Over);
        var started = new Playback(this, source, name, replaces ? FadeSeconds : 0);
        sounds.Add(started);
        mixer.Add(started);
        return started;
    }

    public void Stop() => sounds.ForEach(sound => sound.Stop());
}
