/*
 * Extends Master with the tables for drills, items, login bonuses, missions, quests, shops and
 * help. The properties share no state: each passes its type to Rows or Of in the common part of
 * the class and returns what the current rulebook gives back. NotifyAssetBundleUpdated can reset
 * that rulebook between two reads, so code that combines several tables should not mix rows kept
 * from before an update with rows read after it.
 */
using Quorvin.Model;
using Quorvin.Model.Master;

namespace Quorvin.Manager;

public static partial class Master
{
    /// <summary>
    /// The compiler checks that the return type and the type argument agree, but nothing checks
    /// either against the property name. A copied line in which both still say DrillField would
    /// compile and return drill fields under the new name.
    /// </summary>
    public static Table<Model.Master.AssortmentOrder> AssortmentOrder => Rows<Model.Master.AssortmentOrder>();
    public static MasterAssortmentOrderCharacterController AssortmentOrderCharacter => Of<MasterAssortmentOrderCharacterController>();
    public static Table<Model.Master.ClubroomBgmSound> ClubroomBgmSound => Rows<Model.Master.ClubroomBgmSound>();
    public static MasterDrillController Drill => Of<MasterDrillController>();
    public static Table<Model.Master.DrillCampaign> DrillCampaign => Rows<Model.Master.DrillCampaign>();
    public static MasterDrillCompleteNotificationController DrillCompleteNotification => Of<MasterDrillCompleteNotificationController>();
    public static MasterDrillEffectController DrillEffect => Of<MasterDrillEffectController>();
    public static Table<Model.Master.DrillField> DrillField => Rows<Model.Master.DrillField>();
    /// <summary>
    /// The name is spelled Levelup, in the property as in the controller, so a case-sensitive
    /// search for LevelUp does not find it.
    /// </summary>
    public static MasterDrillFieldLevelupRequirementController DrillFieldLevelupRequirement => Of<MasterDrillFieldLevelupRequirementController>();
    public static MasterEmblemController Emblem => Of<MasterEmblemController>();
    public static MasterEmblemConditionController EmblemCondition => Of<MasterEmblemConditionController>();
    public static Table<Model.Master.Help> Help => Rows<Model.Master.Help>();
    public static Table<Model.Master.HelpCategory> HelpCategory => Rows<Model.Master.HelpCategory>();
    /// <summary>
    /// The ten Item tables each have their own row class, and no property here joins them. A lookup
    /// by id searches one kind of item, so code that holds an id must also know the kind to pick
    /// the property.
    /// </summary>
    public static Table<Model.Master.ItemAdventureSupport> ItemAdventureSupport => Rows<Model.Master.ItemAdventureSupport>();
    public static Table<Model.Master.ItemAwakeningMaterial> ItemAwakeningMaterial => Rows<Model.Master.ItemAwakeningMaterial>();
    public static Table<Model.Master.ItemGachaTicket> ItemGachaTicket => Rows<Model.Master.ItemGachaTicket>();
    public static Table<Model.Master.ItemMedal> ItemMedal => Rows<Model.Master.ItemMedal>();
    public static Table<Model.Master.ItemRankingTicket> ItemRankingTicket => Rows<Model.Master.ItemRankingTicket>();
    public static Table<Model.Master.ItemRecoverItem> ItemRecoverItem => Rows<Model.Master.ItemRecoverItem>();
    public static Table<Model.Master.ItemSkillBook> ItemSkillBook => Rows<Model.Master.ItemSkillBook>();
    public static Table<Model.Master.ItemSkipTicket> ItemSkipTicket => Rows<Model.Master.ItemSkipTicket>();
    public static Table<Model.Master.ItemTrainingMaterial> ItemTrainingMaterial => Rows<Model.Master.ItemTrainingMaterial>();
    public static Table<Model.Master.ItemTrustRankMaterial> ItemTrustRankMaterial => Rows<Model.Master.ItemTrustRankMaterial>();
    public static Table<Model.Master.LoginBonus> LoginBonus => Rows<Model.Master.LoginBonus>();
    public static Table<Model.Master.LoginBonusContent> LoginBonusContent => Rows<Model.Master.LoginBonusContent>();
    public static Table<Model.Master.LoginBonusPanel> LoginBonusPanel => Rows<Model.Master.LoginBonusPanel>();
    public static Table<Model.Master.LoginBonusSheet> LoginBonusSheet => Rows<Model.Master.LoginBonusSheet>();
    public static MasterMissionController Mission => Of<MasterMissionController>();
    public static MasterMissionIntermediateRewardController MissionIntermediateReward => Of<MasterMissionIntermediateRewardController>();
    public static MasterMissionRewardController MissionReward => Of<MasterMissionRewardController>();
    public static MasterMissionSheetController MissionSheet => Of<MasterMissionSheetController>();
    /// <summary>
    /// The only plain table among the Mission properties; the other four return controllers.
    /// </summary>
    public static Table<Model.Master.MissionSheetReward> MissionSheetReward => Rows<Model.Master.MissionSheetReward>();
    public static MasterPointResourceController PointResource => Of<MasterPointResourceController>();
    public static Table<Model.Master.PracticeReward> PracticeReward => Rows<Model.Master.PracticeReward>();
    /// <summary>
    /// Here the group has the controller and the single rewards are a plain table.
    /// LeagueMatchReward and LeagueMatchRewardGroup are the other way round, so the suffix does not
    /// tell which type to expect.
    /// </summary>
    public static MasterPracticeRewardGroupController PracticeRewardGroup => Of<MasterPracticeRewardGroupController>();
    public static MasterQuestCharacterConditionBonusController QuestCharacterConditionBonus => Of<MasterQuestCharacterConditionBonusController>();
    public static MasterQuestFlagController QuestFlag => Of<MasterQuestFlagController>();
    public static MasterQuestRewardController QuestReward => Of<MasterQuestRewardController>();
    public static MasterQuestStepController QuestStep => Of<MasterQuestStepController>();
    public static MasterQuestStepDetailController QuestStepDetail => Of<MasterQuestStepDetailController>();
    public static Table<Model.Master.ShopCategory> ShopCategory => Rows<Model.Master.ShopCategory>();
    public static MasterShopIndividualSaleController ShopIndividualSale => Of<MasterShopIndividualSaleController>();
    public static Table<Model.Master.ShopProductContent> ShopProductContent => Rows<Model.Master.ShopProductContent>();
    public static MasterTextGuideController TextGuide => Of<MasterTextGuideController>();
    /// <summary>
    /// Not a sum over LoginBonus: the type argument is a different row class, so this is a table of
    /// its own, with its content in TotalLoginBonusContent.
    /// </summary>
    public static Table<Model.Master.TotalLoginBonus> TotalLoginBonus => Rows<Model.Master.TotalLoginBonus>();
    public static Table<Model.Master.TotalLoginBonusContent> TotalLoginBonusContent => Rows<Model.Master.TotalLoginBonusContent>();
    public static Table<Model.Master.Trophy> Trophy => Rows<Model.Master.Trophy>();
}
