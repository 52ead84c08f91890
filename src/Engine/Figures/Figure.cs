namespace Quorvin.Engine;

/// A puppet whose parts are the objects below it. Its animations, written like those of an <see cref="Animator"/>,
/// play one after the other on a track; several tracks play at once.
/// <code>
/// Open 1.2
///   cover.rotation 0:0 1.2:-170 inOut
///   at 0.1 flip            a named moment
/// </code>
public sealed class Figure : Component
{
    readonly SortedDictionary<int, FigureTrack> tracks = [];
    Poser? poser;

    [Layout] public Controller? Animations { get; set; }

    /// Stands still where it is.
    [Layout] public bool Frozen { get; set; }

    /// Plays an animation now. What is on the track ends, and what waits there is forgotten. Without a name the parts
    /// take the places that the layout gives them.
    public FigureMove Play(string animation, bool loop = false, int track = 0)
    {
        if (tracks.Remove(track, out var last)) last.End(Poser);
        return Queue(animation, loop, 0, track);
    }

    /// Plays an animation behind those on the track.
    /// <param name="after">Seconds after the beginning of the track's first one.</param>
    public FigureMove Queue(string animation, bool loop, float after, int track = 0)
    {
        if (!tracks.TryGetValue(track, out var there)) tracks[track] = there = new();
        return there.Add(new(Find(animation), loop, after));
    }

    Clip Find(string animation)
    {
        if (animation != "" && Animations?.Find(animation) is { } found) return found;
        if (animation != "") Log.ErrorOnce($"{Object.Path} has no animation '{animation}'");
        return new(animation);
    }

    /// Ends everything and puts the parts back into their places.
    public void Rebuild()
    {
        foreach (var track in tracks.Values.ToArray()) track.End(Poser);
        tracks.Clear();
        poser?.Reset();
    }

    /// Takes the pose of this moment at once instead of in the next frame.
    public void Apply() => Step(0);

    Poser Poser => poser ??= new(Object);

    protected override void OnFrame()
    {
        if (!Frozen) Step(World.Delta);
    }

    // Listeners may start something else meanwhile.
    void Step(float seconds)
    {
        foreach (var track in tracks.Values.ToArray()) track.Step(seconds, Poser);
    }
}
