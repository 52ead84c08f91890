/*
 * Tells kinds of items apart; SuccessItem is zero and thus the default.
 */
namespace Quorvin.Model;

public enum ItemType
{
    SuccessItem, AwakeningMaterial, GachaTicket, RecoverItem, RankingTicket, SkipTicket, TrustRankMaterial, Medal, SkillBook, TrainingMaterial,
    AdventureSupport, LootBox, Unknown,
}
