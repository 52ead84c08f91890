namespace Quorvin.GUI;

/// Why a card cannot be chosen. The earlier ones matter more.
public enum UnselectableReason
{
    InPractice, InOrder, InSuccessOrder, Partner, InMemorialLink, InDrill, InTrustNode, InHallOfFame, InsufficientAbility,
}
