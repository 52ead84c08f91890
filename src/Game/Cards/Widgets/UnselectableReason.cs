namespace Quorvin.GUI;

/// Why a card can't be selected, most important reason first.
public enum UnselectableReason
{
    InPractice, InOrder, InSuccessOrder, Partner, InMemorialLink, InDrill, InTrustNode, InHallOfFame, InsufficientAbility,
}
