/*
 * Binds each master table to the record type of its rows and to the container that carries them.
 * The classes have no bodies: loading and lookup come from SOTableController, so one more table of
 * this kind needs only the attribute, a record class and a container class. The compiler can't
 * check the attribute's text against the two type arguments, so all three must be kept in step by
 * hand. Rows of one table point to rows of another by plain ids, and the code that uses them
 * follows such ids through Manager.Master.
 */
using Quorvin.Model.Master;

namespace Quorvin.Model;

// Tables of items, rewards, missions and the home screen that are looked up by id only.

[MasterTable("assortment_orders")]
public class MasterAssortmentOrderController : SOTableController<AssortmentOrder, AssortmentOrderContainer>;

[MasterTable("assortment_order_characters")]
public class MasterAssortmentOrderCharacterController : SOTableController<AssortmentOrderCharacter, AssortmentOrderCharacterContainer>;

[MasterTable("clubroom_bgm_sounds")]
public class MasterClubroomBgmSoundController : SOTableController<ClubroomBgmSound, ClubroomBgmSoundContainer>;

[MasterTable("drills")]
public class MasterDrillController : SOTableController<Drill, DrillContainer>;

[MasterTable("drill_campaigns")]
public class MasterDrillCampaignController : SOTableController<DrillCampaign, DrillCampaignContainer>;

[MasterTable("drill_complete_notifications")]
public class MasterDrillCompleteNotificationController : SOTableController<DrillCompleteNotification, DrillCompleteNotificationContainer>;

[MasterTable("drill_effects")]
public class MasterDrillEffectController : SOTableController<DrillEffect, DrillEffectContainer>;

[MasterTable("drill_fields")]
public class MasterDrillFieldController : SOTableController<DrillField, DrillFieldContainer>;

[MasterTable("drill_field_levelup_requirements")]
public class MasterDrillFieldLevelupRequirementController : SOTableController<DrillFieldLevelupRequirement, DrillFieldLevelupRequirementContainer>;

[MasterTable("emblems")]
public class MasterEmblemController : SOTableController<Emblem, EmblemContainer>;

[MasterTable("emblem_conditions")]
public class MasterEmblemConditionController : SOTableController<EmblemCondition, EmblemConditionContainer>;

[MasterTable("gambles")]
public class MasterGambleController : SOTableController<Gamble, GambleContainer>;

[MasterTable("helps")]
public class MasterHelpController : SOTableController<Help, HelpContainer>;

[MasterTable("help_categories")]
public class MasterHelpCategoryController : SOTableController<HelpCategory, HelpCategoryContainer>;

/// <summary>
/// AwakeningMaterial wraps one row of this table: title and description go to the MasterItem
/// constructor, and the whole row goes to the thumbnail.
/// </summary>
[MasterTable("item_awakening_materials")]
public class MasterItemAwakeningMaterialController : SOTableController<ItemAwakeningMaterial, ItemAwakeningMaterialContainer>;

[MasterTable("item_gacha_tickets")]
public class MasterItemGachaTicketController : SOTableController<ItemGachaTicket, ItemGachaTicketContainer>;

/// <summary>
/// MedalItem is built from a row and reads its title and description once, at construction.
/// </summary>
[MasterTable("item_medals")]
public class MasterItemMedalController : SOTableController<ItemMedal, ItemMedalContainer>;

[MasterTable("item_ranking_tickets")]
public class MasterItemRankingTicketController : SOTableController<ItemRankingTicket, ItemRankingTicketContainer>;

[MasterTable("item_recover_items")]
public class MasterItemRecoverItemController : SOTableController<ItemRecoverItem, ItemRecoverItemContainer>;

[MasterTable("item_skill_books")]
public class MasterItemSkillBookController : SOTableController<ItemSkillBook, ItemSkillBookContainer>;

/// <summary>
/// SkipTicketItem needs title and description in these rows, so renaming either field breaks that
/// wrapper too.
/// </summary>
[MasterTable("item_skip_tickets")]
public class MasterItemSkipTicketController : SOTableController<ItemSkipTicket, ItemSkipTicketContainer>;

/// <summary>
/// TrainingMaterialItem keeps the row it was built from, because its thumbnail is set from the row
/// and not from the copied texts.
/// </summary>
[MasterTable("item_training_materials")]
public class MasterItemTrainingMaterialController : SOTableController<ItemTrainingMaterial, ItemTrainingMaterialContainer>;

/// <summary>
/// TrustRankMaterial is the item form of a row; ItemThumbnail.SetItem must accept this record type
/// for it to compile.
/// </summary>
[MasterTable("item_trust_rank_materials")]
public class MasterItemTrustRankMaterialController : SOTableController<ItemTrustRankMaterial, ItemTrustRankMaterialContainer>;

/// <summary>
/// The loginBonusType text of a row matters to code: exactly "start_dash" makes
/// NormalLoginBonus.IsStartDash true.
/// </summary>
[MasterTable("login_bonuses")]
public class MasterLoginBonusController : SOTableController<LoginBonus, LoginBonusContainer>;

[MasterTable("login_bonus_contents")]
public class MasterLoginBonusContentController : SOTableController<LoginBonusContent, LoginBonusContentContainer>;

[MasterTable("login_bonus_panels")]
public class MasterLoginBonusPanelController : SOTableController<LoginBonusPanel, LoginBonusPanelContainer>;

/// <summary>
/// Rows are reached by loginBonusSheetId. LoginBonus takes the background from them, and
/// NormalLoginBonus goes on through their loginBonusId to the bonus itself. An empty
/// backgroundImagePath is allowed and makes LoginBonus build the path from loginBonusId.
/// </summary>
[MasterTable("login_bonus_sheets")]
public class MasterLoginBonusSheetController : SOTableController<LoginBonusSheet, LoginBonusSheetContainer>;

[MasterTable("missions")]
public class MasterMissionController : SOTableController<Mission, MissionContainer>;

[MasterTable("mission_intermediate_rewards")]
public class MasterMissionIntermediateRewardController : SOTableController<MissionIntermediateReward, MissionIntermediateRewardContainer>;

[MasterTable("mission_rewards")]
public class MasterMissionRewardController : SOTableController<MissionReward, MissionRewardContainer>;

[MasterTable("mission_sheets")]
public class MasterMissionSheetController : SOTableController<MissionSheet, MissionSheetContainer>;

[MasterTable("mission_sheet_rewards")]
public class MasterMissionSheetRewardController : SOTableController<MissionSheetReward, MissionSheetRewardContainer>;

[MasterTable("point_resources")]
public class MasterPointResourceController : SOTableController<PointResource, PointResourceContainer>;

[MasterTable("practice_rewards")]
public class MasterPracticeRewardController : SOTableController<PracticeReward, PracticeRewardContainer>;

[MasterTable("practice_reward_groups")]
public class MasterPracticeRewardGroupController : SOTableController<PracticeRewardGroup, PracticeRewardGroupContainer>;

[MasterTable("quest_character_condition_bonuses")]
public class MasterQuestCharacterConditionBonusController : SOTableController<QuestCharacterConditionBonus, QuestCharacterConditionBonusContainer>;

[MasterTable("quest_flags")]
public class MasterQuestFlagController : SOTableController<QuestFlag, QuestFlagContainer>;

[MasterTable("quest_rewards")]
public class MasterQuestRewardController : SOTableController<QuestReward, QuestRewardContainer>;

[MasterTable("quest_steps")]
public class MasterQuestStepController : SOTableController<QuestStep, QuestStepContainer>;

[MasterTable("quest_step_details")]
public class MasterQuestStepDetailController : SOTableController<QuestStepDetail, QuestStepDetailContainer>;

[MasterTable("shop_categories")]
public class MasterShopCategoryController : SOTableController<ShopCategory, ShopCategoryContainer>;

[MasterTable("shop_individual_sales")]
public class MasterShopIndividualSaleController : SOTableController<ShopIndividualSale, ShopIndividualSaleContainer>;

[MasterTable("shop_product_contents")]
public class MasterShopProductContentController : SOTableController<ShopProductContent, ShopProductContentContainer>;

[MasterTable("text_guides")]
public class MasterTextGuideController : SOTableController<TextGuide, TextGuideContainer>;

/// <summary>
/// Rows needn't be sorted by day: TotalLoginBonus keeps those at or above the player's count and
/// takes the smallest. With steps at 5, 10 and 20 and a count of 7, step 10 is next and 3 days are
/// left. On day 10 itself that step is still the one found, with 0 days left.
/// </summary>
[MasterTable("total_login_bonuses")]
public class MasterTotalLoginBonusController : SOTableController<TotalLoginBonus, TotalLoginBonusContainer>;

/// <summary>
/// TotalLoginBonus.NextContent searches this table by totalLoginBonusId, not by the row's own id,
/// and takes the first match in ObjectList. Where several rows share a step, their order therefore
/// decides which one is shown.
/// </summary>
[MasterTable("total_login_bonus_contents")]
public class MasterTotalLoginBonusContentController : SOTableController<TotalLoginBonusContent, TotalLoginBonusContentContainer>;

[MasterTable("trophies")]
public class MasterTrophyController : SOTableController<Trophy, TrophyContainer>;

[MasterTable("tutorial_tips")]
public class MasterTutorialTipController : SOTableController<TutorialTip, TutorialTipContainer>;
