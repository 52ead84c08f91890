namespace Quorvin.Match.Game.Sequence;

/// The next wait of the match. Animations use it to move along with the match.
public sealed class Beat
{
    readonly Sequence? sequence = Context.Sequence;
    readonly int number = Context.Sequence?.Moments + 1 ?? 0;

    /// From 0 before the wait to 1 after it. Without a match, nothing takes time.
    public float Share => sequence == null || sequence.Moments > number ? 1 : sequence.Moments < number ? 0 : sequence.Moment!.Share;

    /// The progress within a part of the wait.
    public float Within(float begin, float end) => Math.Clamp((Share - begin) / (end - begin), 0, 1);
}
