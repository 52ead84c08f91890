namespace Quorvin.Match.Game.Sequence;

/// The wait that the match begins next, for what is to move meanwhile.
public sealed class Beat
{
    readonly Sequence? sequence = Context.Sequence;
    readonly int number = Context.Sequence?.Moments + 1 ?? 0;

    /// From 0, before it has begun, to 1, once it is over. Where no match is played nothing takes time.
    public float Share => sequence == null || sequence.Moments > number ? 1 : sequence.Moments < number ? 0 : sequence.Moment!.Share;

    /// How much of a part of it has passed.
    public float Within(float begin, float end) => Math.Clamp((Share - begin) / (end - begin), 0, 1);
}
