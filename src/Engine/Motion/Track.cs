namespace Quorvin.Engine;

/// A value that a state changes over time, on its object or on one below it.
sealed record Track(string Child, string Property, KeyFrames Keys, Curve Curve)
{
    /// "alpha 0:0 0.2:1 out", "title.x 0:-40 0.2:0".
    public static Track Parse(string path, string[] keys)
    {
        var curve = Curve.Linear;
        if (!keys[^1].Contains(':')) (keys, curve) = (keys[..^1], Curve.Parse(keys[^1]));
        int dot = path.LastIndexOf('.');
        string property = path[(dot + 1)..];
        // Switches at its keys, because there is nothing between on and off.
        return new(dot < 0 ? "" : path[..dot], property, KeyFrames.Parse(keys), property == "active" ? new(_ => 0) : curve);
    }

    public SceneObject On(SceneObject root) =>
        Child == "" ? root : root.Find(Child) ?? throw new FormatException($"'{root.Name}' has no '{Child}' to animate");

    public float At(float time) => Keys.At(time, Curve);
}
