/*
 * Adds the controllers for gifts, gacha, missions and quests to Player, registered through Holding
 * so that Player.Clear reaches them.
 */
using Quorvin.Model;

namespace Quorvin.Manager;

public static partial class Player
{
    /// <summary>
    /// Waiting and received gifts are two instances of one type, each registered separately.
    /// </summary>
    public static readonly PlayerGiftController GiftUnReceived = Holding(new PlayerGiftController());
    public static readonly PlayerGiftController GiftReceived = Holding(new PlayerGiftController());
    public static readonly PlayerGiftReceiveNotifyResponseController GiftReceiveNotifyResponse = Holding(new PlayerGiftReceiveNotifyResponseController());
    public static readonly PlayerGachaController Gacha = Holding(new PlayerGachaController());
    /// <summary>
    /// Rewards claimed through MissionRewardResponse are marked here, and CountWaitingRewards reads
    /// its steps.
    /// </summary>
    public static readonly PlayerMissionController Mission = Holding(new PlayerMissionController());
    public static readonly PlayerQuestController Quest = Holding(new PlayerQuestController());
    public static readonly PlayerQuestFlagController QuestFlag = Holding(new PlayerQuestFlagController());
    public static readonly ItemObtainingRouteController ItemObtainingRoute = Holding(new ItemObtainingRouteController());
}
