namespace Quorvin.Model;

/// The team of the opponent, beside what the match engine reads.
public sealed class ResWithMatchDetailOrder
{
    public MatchDetailOrder? order;
}
