namespace Quorvin.Engine;

/// A state of an animation: its length, what it moves, what it calls, and the next state.
sealed class Clip(string name)
{
    /// Also used for states that don't exist yet.
    public const float UsualLength = 0.3f;

    public string Name => name;
    public float Length { get; set; } = UsualLength;
    public bool Loop { get; set; }
    public string? Next { get; set; }

    /// A parameter that is set during this state.
    public string? Switch { get; set; }
    public List<Track> Tracks { get; } = [];
    public List<(float Time, Call Call)> Events { get; } = [];

    /// By the full path ("CharaAppear.CardAppear") or the last part of it.
    public bool Is(string wanted) => IsEndOf(wanted, name) || IsEndOf(name, wanted);

    static bool IsEndOf(string end, string path) =>
        path.EndsWith(end, StringComparison.Ordinal) && (path.Length == end.Length || path[^(end.Length + 1)] == '.');

    /// Nothing moves after this moment.
    public float End()
    {
        float end = Length;
        foreach (var track in Tracks) end = Math.Max(end, track.Keys.End);
        return end;
    }
}
