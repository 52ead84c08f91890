namespace Quorvin.Engine;

/// Sets an object and those below it to the pose that a state has at a given time.
sealed class Poser(SceneObject root)
{
    readonly Dictionary<(SceneObject, string), MovedValue> moved = [];
    readonly Dictionary<Clip, MovedValue[]> movedBy = [];

    public void Pose(Clip clip, float time)
    {
        if (clip.Tracks.Count == 0) return;
        var values = MovedBy(clip);
        float at = clip.Loop && clip.Length > 0 ? time % clip.Length : time;
        for (int i = 0; i < values.Length; i++) values[i].Set(clip.Tracks[i].At(at));
    }

    /// Restores everything from before any animation.
    public void Reset()
    {
        foreach (var value in moved.Values) value.Reset();
    }

    MovedValue[] MovedBy(Clip clip)
    {
        if (!movedBy.TryGetValue(clip, out var values) || !Array.TrueForAll(values, value => value.Object.Alive()))
            movedBy[clip] = values = [.. clip.Tracks.Select(MovedOn)];
        return values;
    }

    MovedValue MovedOn(Track track)
    {
        var thing = track.On(root);
        return moved.TryGetValue((thing, track.Property), out var known) ? known : moved[(thing, track.Property)] = new(thing, track.Property);
    }
}
