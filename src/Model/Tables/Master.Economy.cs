using Quorvin.Model;

namespace Quorvin.Manager;

public static partial class Master
{
    public static readonly MasterAssortmentOrderController AssortmentOrder = new();
    public static readonly MasterAssortmentOrderCharacterController AssortmentOrderCharacter = new();
    public static readonly MasterClubroomBgmSoundController ClubroomBgmSound = new();
    public static readonly MasterDrillController Drill = new();
    public static readonly MasterDrillCampaignController DrillCampaign = new();
    public static readonly MasterDrillCompleteNotificationController DrillCompleteNotification = new();
    public static readonly MasterDrillEffectController DrillEffect = new();
    public static readonly MasterDrillFieldController DrillField = new();
    public static readonly MasterDrillFieldLevelupRequirementController DrillFieldLevelupRequirement = new();
    public static readonly MasterEmblemController Emblem = new();
    public static readonly MasterEmblemConditionController EmblemCondition = new();
    public static readonly MasterGambleController Gamble = new();
    public static readonly MasterHelpController Help = new();
    public static readonly MasterHelpCategoryController HelpCategory = new();
    public static readonly MasterItemAdventureSupportController ItemAdventureSupport = new();
    public static readonly MasterItemAwakeningMaterialController ItemAwakeningMaterial = new();
    public static readonly MasterItemGachaTicketController ItemGachaTicket = new();
    public static readonly MasterItemMedalController ItemMedal = new();
    public static readonly MasterItemRankingTicketController ItemRankingTicket = new();
    public static readonly MasterItemRecoverItemController ItemRecoverItem = new();
    public static readonly MasterItemSkillBookController ItemSkillBook = new();
    public static readonly MasterItemSkipTicketController ItemSkipTicket = new();
    public static readonly MasterItemTrainingMaterialController ItemTrainingMaterial = new();
    public static readonly MasterItemTrustRankMaterialController ItemTrustRankMaterial = new();
    public static readonly MasterLoginBonusController LoginBonus = new();
    public static readonly MasterLoginBonusContentController LoginBonusContent = new();
    public static readonly MasterLoginBonusPanelController LoginBonusPanel = new();
    public static readonly MasterLoginBonusSheetController LoginBonusSheet = new();
    public static readonly MasterMissionController Mission = new();
    public static readonly MasterMissionIntermediateRewardController MissionIntermediateReward = new();
    public static readonly MasterMissionRewardController MissionReward = new();
    public static readonly MasterMissionSheetController MissionSheet = new();
    public static readonly MasterMissionSheetRewardController MissionSheetReward = new();
    public static readonly MasterPointResourceController PointResource = new();
    public static readonly MasterPracticeRewardController PracticeReward = new();
    public static readonly MasterPracticeRewardGroupController PracticeRewardGroup = new();
    public static readonly MasterQuestCharacterConditionBonusController QuestCharacterConditionBonus = new();
    public static readonly MasterQuestFlagController QuestFlag = new();
    public static readonly MasterQuestRewardController QuestReward = new();
    public static readonly MasterQuestStepController QuestStep = new();
    public static readonly MasterQuestStepDetailController QuestStepDetail = new();
    public static readonly MasterShopCategoryController ShopCategory = new();
    public static readonly MasterShopIndividualSaleController ShopIndividualSale = new();
    public static readonly MasterShopProductContentController ShopProductContent = new();
    public static readonly MasterTextGuideController TextGuide = new();
    public static readonly MasterTotalLoginBonusController TotalLoginBonus = new();
    public static readonly MasterTotalLoginBonusContentController TotalLoginBonusContent = new();
    public static readonly MasterTrophyController Trophy = new();
    public static readonly MasterTutorialTipController TutorialTip = new();
}
