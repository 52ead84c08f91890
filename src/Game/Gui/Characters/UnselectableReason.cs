namespace Quorvin.GUI;

/// Why a card cannot be chosen. The earlier ones matter more.
public enum UnselectableReason
{
    InOrder, InSuccessOrder, InPractice, InMemorialLink, InDrill, InTrustNode, InHallOfFame, InsufficientAbility,
}
