/*
 * Declares the controllers of tables that need no code of their own, from items and login bonuses
 * to shops and help pages. The classes are empty: each one only passes its row and container types
 * to SOTableController and carries the table name in its attribute. No state or lookup is added
 * here, so a change to the base class reaches all of these tables at once.
 */
namespace Quorvin.Model;

// Tables of items, rewards, missions and the home screen that are looked up by id only.

[MasterTable("assortment_orders")]
public class MasterAssortmentOrderController : SOTableController<Master.AssortmentOrder, Master.AssortmentOrderContainer>;

[MasterTable("clubroom_bgm_sounds")]
public class MasterClubroomBgmSoundController : SOTableController<Master.ClubroomBgmSound, Master.ClubroomBgmSoundContainer>;

[MasterTable("drill_campaigns")]
public class MasterDrillCampaignController : SOTableController<Master.DrillCampaign, Master.DrillCampaignContainer>;

[MasterTable("drill_fields")]
public class MasterDrillFieldController : SOTableController<Master.DrillField, Master.DrillFieldContainer>;

/// <summary>
/// Renaming the class doesn't rename the table, as the attribute holds the name as a string; the
/// compiler can't notice a wrong spelling there.
/// </summary>
[MasterTable("gambles")]
public class MasterGambleController : SOTableController<Master.Gamble, Master.GambleContainer>;

[MasterTable("helps")]
public class MasterHelpController : SOTableController<Master.Help, Master.HelpContainer>;

/// <summary>
/// Categories and the help pages are separate tables with separate row types, so neither controller
/// gives access to the rows of the other.
/// </summary>
[MasterTable("help_categories")]
public class MasterHelpCategoryController : SOTableController<Master.HelpCategory, Master.HelpCategoryContainer>;

/// <summary>
/// Items are spread over a table for each kind, all with the prefix item_. An id therefore has to
/// go to the table of its kind, which is why a reference to a giftable elsewhere consists of a type
/// and an id.
/// </summary>
[MasterTable("item_adventure_supports")]
public class MasterItemAdventureSupportController : SOTableController<Master.ItemAdventureSupport, Master.ItemAdventureSupportContainer>;

[MasterTable("item_awakening_materials")]
public class MasterItemAwakeningMaterialController : SOTableController<Master.ItemAwakeningMaterial, Master.ItemAwakeningMaterialContainer>;

[MasterTable("item_gacha_tickets")]
public class MasterItemGachaTicketController : SOTableController<Master.ItemGachaTicket, Master.ItemGachaTicketContainer>;

[MasterTable("item_medals")]
public class MasterItemMedalController : SOTableController<Master.ItemMedal, Master.ItemMedalContainer>;

[MasterTable("item_ranking_tickets")]
public class MasterItemRankingTicketController : SOTableController<Master.ItemRankingTicket, Master.ItemRankingTicketContainer>;

/// <summary>
/// The word item appears twice in the class name and in the table name, and both have to keep it.
/// </summary>
[MasterTable("item_recover_items")]
public class MasterItemRecoverItemController : SOTableController<Master.ItemRecoverItem, Master.ItemRecoverItemContainer>;

[MasterTable("item_skill_books")]
public class MasterItemSkillBookController : SOTableController<Master.ItemSkillBook, Master.ItemSkillBookContainer>;

[MasterTable("item_skip_tickets")]
public class MasterItemSkipTicketController : SOTableController<Master.ItemSkipTicket, Master.ItemSkipTicketContainer>;

[MasterTable("item_training_materials")]
public class MasterItemTrainingMaterialController : SOTableController<Master.ItemTrainingMaterial, Master.ItemTrainingMaterialContainer>;

[MasterTable("item_trust_rank_materials")]
public class MasterItemTrustRankMaterialController : SOTableController<Master.ItemTrustRankMaterial, Master.ItemTrustRankMaterialContainer>;

/// <summary>
/// Bonuses, contents, panels and sheets are four tables with four row types. The classes don't
/// connect them, so code that needs a whole login bonus has to combine the rows itself.
/// </summary>
[MasterTable("login_bonuses")]
public class MasterLoginBonusController : SOTableController<Master.LoginBonus, Master.LoginBonusContainer>;

[MasterTable("login_bonus_contents")]
public class MasterLoginBonusContentController : SOTableController<Master.LoginBonusContent, Master.LoginBonusContentContainer>;

[MasterTable("login_bonus_panels")]
public class MasterLoginBonusPanelController : SOTableController<Master.LoginBonusPanel, Master.LoginBonusPanelContainer>;

[MasterTable("login_bonus_sheets")]
public class MasterLoginBonusSheetController : SOTableController<Master.LoginBonusSheet, Master.LoginBonusSheetContainer>;

/// <summary>
/// Only the rewards are declared here; a lookup of them by anything but their id would need an
/// index, which this class doesn't have.
/// </summary>
[MasterTable("mission_sheet_rewards")]
public class MasterMissionSheetRewardController : SOTableController<Master.MissionSheetReward, Master.MissionSheetRewardContainer>;

[MasterTable("practice_rewards")]
public class MasterPracticeRewardController : SOTableController<Master.PracticeReward, Master.PracticeRewardContainer>;

[MasterTable("shop_categories")]
public class MasterShopCategoryController : SOTableController<Master.ShopCategory, Master.ShopCategoryContainer>;

[MasterTable("shop_product_contents")]
public class MasterShopProductContentController : SOTableController<Master.ShopProductContent, Master.ShopProductContentContainer>;

/// <summary>
/// Apart from login_bonuses in spite of the similar name: this table and its contents have row
/// types of their own, so ids of the one must not be used for the other.
/// </summary>
[MasterTable("total_login_bonuses")]
public class MasterTotalLoginBonusController : SOTableController<Master.TotalLoginBonus, Master.TotalLoginBonusContainer>;

[MasterTable("total_login_bonus_contents")]
public class MasterTotalLoginBonusContentController : SOTableController<Master.TotalLoginBonusContent, Master.TotalLoginBonusContentContainer>;

/// <summary>
/// The plural is irregular, trophies for Trophy, so the table name can't be formed from the class
/// name by a simple rule.
/// </summary>
[MasterTable("trophies")]
public class MasterTrophyController : SOTableController<Master.Trophy, Master.TrophyContainer>;

[MasterTable("tutorial_tips")]
public class MasterTutorialTipController : SOTableController<Master.TutorialTip, Master.TutorialTipContainer>;
