namespace Quorvin.Model;

/// A rank with its lower and upper limit. The highest one has no upper limit.
public readonly record struct RankStep(string Rank, int From, int? To)
{
    /// The progress of a value towards the next rank.
    public float ShareOf(int value) => To is { } to ? (value - From) / (float)(to - From) : 1;
}
