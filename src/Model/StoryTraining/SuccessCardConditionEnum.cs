namespace Quorvin.Model;

/// When a practice card can be played.
public enum SuccessCardConditionEnum
{
    BatchLowerCount, BatchPlayGroup, BatchUpperCount, PartnerCountLowerLimit, PartnerCountUpperLimit, PartnerGroupExist, PartnerGroupNotExist,
    DeckCountLowerLimit, DeckCountUpperLimit, RemainTurnLowerLimit, RemainTurnUpperLimit, MultiBatchPlayGroup,
}
