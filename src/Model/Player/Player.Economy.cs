/*
 * Adds the controllers for the user, items, payments, sales and campaigns to Player. Holding
 * registers each one and returns the same object. Player.Clear empties the controllers without
 * replacing them, so code can keep a reference to one of them when the player changes.
 */
using Quorvin.Model;

namespace Quorvin.Manager;

public static partial class Player
{
    /// <summary>
    /// MissionRewardResponse.Receive sets the user here if the answer contains one.
    /// </summary>
    public static readonly PlayerUserController User = Holding(new PlayerUserController());
    public static readonly PlayerSupporterController Supporter = Holding(new PlayerSupporterController());
    public static readonly PlayerItemController Item = Holding(new PlayerItemController());
    public static readonly PlayerIapPaymentOrderController PaymentOrder = Holding(new PlayerIapPaymentOrderController());
    public static readonly PlayerIndividualTimingSaleHeldController IndividualTimingSaleHeld = Holding(new PlayerIndividualTimingSaleHeldController());
    public static readonly PlayerMypageController Mypage = Holding(new PlayerMypageController());
    public static readonly PlayerParticipationController Participation = Holding(new PlayerParticipationController());
    public static readonly PlayerLevelupCampaignController LevelupCampaign = Holding(new PlayerLevelupCampaignController());
    public static readonly PlayerAssortmentMyOrderController AssortmentMyOrder = Holding(new PlayerAssortmentMyOrderController());
    public static readonly PlayerDrillController Drill = Holding(new PlayerDrillController());
    public static readonly PlayerEmblemController Emblem = Holding(new PlayerEmblemController());
    /// <summary>
    /// Registered like the others, so Player.Clear also reaches the title banner.
    /// </summary>
    public static readonly TitleModelController TitleBanner = Holding(new TitleModelController());
}
