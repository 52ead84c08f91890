namespace Quorvin.Model;

/// The condition for playing a practice card.
public enum SuccessCardConditionEnum
{
    BatchLowerCount, BatchPlayGroup, BatchUpperCount, PartnerCountLowerLimit, PartnerCountUpperLimit, PartnerGroupExist, PartnerGroupNotExist,
    DeckCountLowerLimit, DeckCountUpperLimit, RemainTurnLowerLimit, RemainTurnUpperLimit, MultiBatchPlayGroup,
}
