namespace Quorvin.Model;

/// The opponent's team. The match engine reads the rest of the answer.
public sealed class ResWithMatchDetailOrder
{
    public MatchDetailOrder? order;
}
