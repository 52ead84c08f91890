namespace Quorvin.Model;

/// A rank, and from which value to which it leads. The highest has no end.
public readonly record struct RankStep(string Rank, int From, int? To)
{
    /// How far a value has come on the way to the next rank.
    public float ShareOf(int value) => To is { } to ? (value - From) / (float)(to - From) : 1;
}
