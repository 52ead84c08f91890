/*
 * Ties table names to typed lookups. The classes have no bodies: the MasterTable attribute gives
 * the table's name, the two type arguments of SOTableController give the row type and its
 * container type, and all behaviour is inherited. Adding a table therefore takes one attribute and
 * one declaration. The compiler checks the type arguments but not the name string, so a misspelt
 * name still builds. Row types carry the Master qualifier because the enclosing namespace,
 * Quorvin.Model, has types of its own with the same simple names, such as Character and
 * BuddyAchievement.
 */
namespace Quorvin.Model;

// Tables of cards, skills, bonds and tactics that are looked up by id only.

[MasterTable("act_growth_curves")]
public class MasterActGrowthCurveController : SOTableController<Master.ActGrowthCurve, Master.ActGrowthCurveContainer>;

/// <summary>
/// Requirements are kept apart from the awakening itself: those for characters and those for
/// materials are two more tables with row types of their own, so reading both kinds takes both
/// controllers.
/// </summary>
[MasterTable("awakenings")]
public class MasterAwakeningController : SOTableController<Master.Awakening, Master.AwakeningContainer>;

[MasterTable("awakening_character_requirements")]
public class MasterAwakeningCharacterRequirementController : SOTableController<Master.AwakeningCharacterRequirement, Master.AwakeningCharacterRequirementContainer>;

[MasterTable("awakening_material_requirements")]
public class MasterAwakeningMaterialRequirementController : SOTableController<Master.AwakeningMaterialRequirement, Master.AwakeningMaterialRequirementContainer>;

/// <summary>
/// Batting forms only; throwing forms have their own table and row type further down.
/// </summary>
[MasterTable("batting_forms")]
public class MasterBattingFormController : SOTableController<Master.BattingForm, Master.BattingFormContainer>;

[MasterTable("breaking_balls")]
public class MasterBreakingBallController : SOTableController<Master.BreakingBall, Master.BreakingBallContainer>;

/// <summary>
/// The row is Master.BuddyAchievement, not the Quorvin.Model.BuddyAchievement that holds
/// buddyAchievementId, rank and isActive. Without the qualifier the name would bind to that class
/// instead.
/// </summary>
[MasterTable("buddy_achievements")]
public class MasterBuddyAchievementController : SOTableController<Master.BuddyAchievement, Master.BuddyAchievementContainer>;

[MasterTable("buddy_achievement_characters")]
public class MasterBuddyAchievementCharacterController : SOTableController<Master.BuddyAchievementCharacter, Master.BuddyAchievementCharacterContainer>;

/// <summary>
/// One of three growth curve tables, beside act_growth_curves and trust_growth_curves. Their row
/// types differ, so a curve row of one kind can't be passed where another is expected.
/// </summary>
[MasterTable("buddy_achievement_growth_curves")]
public class MasterBuddyAchievementGrowthCurveController : SOTableController<Master.BuddyAchievementGrowthCurve, Master.BuddyAchievementGrowthCurveContainer>;

[MasterTable("buddy_achievement_ranks")]
public class MasterBuddyAchievementRankController : SOTableController<Master.BuddyAchievementRank, Master.BuddyAchievementRankContainer>;

[MasterTable("buddy_cheer_voices")]
public class MasterBuddyCheerVoiceController : SOTableController<Master.BuddyCheerVoice, Master.BuddyCheerVoiceContainer>;

/// <summary>
/// The episodes and epithets of buddy levels are in the two tables after this one, and each is
/// looked up through its own controller.
/// </summary>
[MasterTable("buddy_levels")]
public class MasterBuddyLevelController : SOTableController<Master.BuddyLevel, Master.BuddyLevelContainer>;

[MasterTable("buddy_level_episodes")]
public class MasterBuddyLevelEpisodeController : SOTableController<Master.BuddyLevelEpisode, Master.BuddyLevelEpisodeContainer>;

/// <summary>
/// The plain epithets table further down has Master.Epithet rows. An id taken from one of the two
/// has to be looked up in that same table.
/// </summary>
[MasterTable("buddy_level_epithets")]
public class MasterBuddyLevelEpithetController : SOTableController<Master.BuddyLevelEpithet, Master.BuddyLevelEpithetContainer>;

/// <summary>
/// The plural is irregular, Capacity to capacities. Table names are written out by hand here, not
/// derived from the type, so renaming a class leaves its table name as it was.
/// </summary>
[MasterTable("capacities")]
public class MasterCapacityController : SOTableController<Master.Capacity, Master.CapacityContainer>;

/// <summary>
/// Master.Character is the type that Character.CharacterMaster returns after a lookup by
/// characterId. A player's card also has a ulong id, which tells owned cards apart; the key for
/// master data is the int characterId.
/// </summary>
[MasterTable("characters")]
public class MasterCharacterController : SOTableController<Master.Character, Master.CharacterContainer>;

/// <summary>
/// Card voices and profile voices are separate tables with separate row types;
/// character_profile_voices is the other one.
/// </summary>
[MasterTable("character_card_voices")]
public class MasterCharacterCardVoiceController : SOTableController<Master.CharacterCardVoice, Master.CharacterCardVoiceContainer>;

/// <summary>
/// Differs from breaking_balls in its row type, so the same id number can stand for unrelated rows
/// in the two tables.
/// </summary>
[MasterTable("character_default_breaking_balls")]
public class MasterCharacterDefaultBreakingBallController : SOTableController<Master.CharacterDefaultBreakingBall, Master.CharacterDefaultBreakingBallContainer>;

/// <summary>
/// The excesses field of a player's card has the type Excesses, not this row type.
/// </summary>
[MasterTable("character_excesses")]
public class MasterCharacterExcessController : SOTableController<Master.CharacterExcess, Master.CharacterExcessContainer>;

/// <summary>
/// Fielder and pitcher data are split: statuses and suitabilities exist once for each role, while
/// masteries exist for pitchers only. Code that serves both roles needs both sets of controllers.
/// </summary>
[MasterTable("character_fielder_statuses")]
public class MasterCharacterFielderStatusController : SOTableController<Master.CharacterFielderStatus, Master.CharacterFielderStatusContainer>;

[MasterTable("character_fielder_suitabilities")]
public class MasterCharacterFielderSuitabilityController : SOTableController<Master.CharacterFielderSuitability, Master.CharacterFielderSuitabilityContainer>;

/// <summary>
/// Kept apart from the ordinary character_skills. On a player's card, the matching state is the
/// flag Character.isHallOfFame.
/// </summary>
[MasterTable("character_hall_of_fame_inborn_skills")]
public class MasterCharacterHallOfFameInbornSkillController : SOTableController<Master.CharacterHallOfFameInbornSkill, Master.CharacterHallOfFameInbornSkillContainer>;

[MasterTable("character_hall_of_fame_speeches")]
public class MasterCharacterHallOfFameSpeechController : SOTableController<Master.CharacterHallOfFameSpeech, Master.CharacterHallOfFameSpeechContainer>;

[MasterTable("character_image_position_correction_values")]
public class MasterCharacterImagePositionCorrectionValueController : SOTableController<Master.CharacterImagePositionCorrectionValue, Master.CharacterImagePositionCorrectionValueContainer>;

/// <summary>
/// Three tables share this stem: the links, their conditions and their episodes. The memorial_links
/// table further down lacks the character prefix and has another row type.
/// </summary>
[MasterTable("character_memorial_links")]
public class MasterCharacterMemorialLinkController : SOTableController<Master.CharacterMemorialLink, Master.CharacterMemorialLinkContainer>;

[MasterTable("character_memorial_link_conditions")]
public class MasterCharacterMemorialLinkConditionController : SOTableController<Master.CharacterMemorialLinkCondition, Master.CharacterMemorialLinkConditionContainer>;

[MasterTable("character_memorial_link_episodes")]
public class MasterCharacterMemorialLinkEpisodeController : SOTableController<Master.CharacterMemorialLinkEpisode, Master.CharacterMemorialLinkEpisodeContainer>;

[MasterTable("character_pitcher_masteries")]
public class MasterCharacterPitcherMasteryController : SOTableController<Master.CharacterPitcherMastery, Master.CharacterPitcherMasteryContainer>;

[MasterTable("character_pitcher_statuses")]
public class MasterCharacterPitcherStatusController : SOTableController<Master.CharacterPitcherStatus, Master.CharacterPitcherStatusContainer>;

[MasterTable("character_pitcher_suitabilities")]
public class MasterCharacterPitcherSuitabilityController : SOTableController<Master.CharacterPitcherSuitability, Master.CharacterPitcherSuitabilityContainer>;

/// <summary>
/// Character.potential is the nullable state of one player's card and has the type Potential; the
/// rows here are master data.
/// </summary>
[MasterTable("character_potentials")]
public class MasterCharacterPotentialController : SOTableController<Master.CharacterPotential, Master.CharacterPotentialContainer>;

/// <summary>
/// A profile id is not a character id: PlayerWarehousesController.GetCharactersByProfileId can
/// return several cards for one profile.
/// </summary>
[MasterTable("character_profiles")]
public class MasterCharacterProfileController : SOTableController<Master.CharacterProfile, Master.CharacterProfileContainer>;

[MasterTable("character_profile_crystal_bear_max_maps")]
public class MasterCharacterProfileCrystalBearMaxMapController : SOTableController<Master.CharacterProfileCrystalBearMaxMap, Master.CharacterProfileCrystalBearMaxMapContainer>;

[MasterTable("character_profile_voices")]
public class MasterCharacterProfileVoiceController : SOTableController<Master.CharacterProfileVoice, Master.CharacterProfileVoiceContainer>;

[MasterTable("character_serif_in_voices")]
public class MasterCharacterSerifInVoiceController : SOTableController<Master.CharacterSerifInVoice, Master.CharacterSerifInVoiceContainer>;

/// <summary>
/// Two pairs of tables differ only in the character prefix: character_skills with skills, and
/// character_skill_conditions with skill_conditions. Check the prefix when choosing a controller,
/// because a plain int id fits either one.
/// </summary>
[MasterTable("character_skills")]
public class MasterCharacterSkillController : SOTableController<Master.CharacterSkill, Master.CharacterSkillContainer>;

[MasterTable("character_skill_conditions")]
public class MasterCharacterSkillConditionController : SOTableController<Master.CharacterSkillCondition, Master.CharacterSkillConditionContainer>;

[MasterTable("character_tactic_arts")]
public class MasterCharacterTacticArtController : SOTableController<Master.CharacterTacticArt, Master.CharacterTacticArtContainer>;

[MasterTable("character_tide_breaks")]
public class MasterCharacterTideBreakController : SOTableController<Master.CharacterTideBreak, Master.CharacterTideBreakContainer>;

[MasterTable("character_voice_conditions")]
public class MasterCharacterVoiceConditionController : SOTableController<Master.CharacterVoiceCondition, Master.CharacterVoiceConditionContainer>;

/// <summary>
/// The word voice stands twice in the table name and in the row type alike; shortening only one
/// would leave them out of step.
/// </summary>
[MasterTable("character_voice_extra_voices")]
public class MasterCharacterVoiceExtraVoiceController : SOTableController<Master.CharacterVoiceExtraVoice, Master.CharacterVoiceExtraVoiceContainer>;

[MasterTable("epithets")]
public class MasterEpithetController : SOTableController<Master.Epithet, Master.EpithetContainer>;

[MasterTable("growth_types")]
public class MasterGrowthTypeController : SOTableController<Master.GrowthType, Master.GrowthTypeContainer>;

[MasterTable("memorial_links")]
public class MasterMemorialLinkController : SOTableController<Master.MemorialLink, Master.MemorialLinkContainer>;

/// <summary>
/// The wording is require, not required, in the string and in the types. Changing the string alone
/// would ask for a table of another name.
/// </summary>
[MasterTable("memorial_link_require_materials")]
public class MasterMemorialLinkRequireMaterialController : SOTableController<Master.MemorialLinkRequireMaterial, Master.MemorialLinkRequireMaterialContainer>;

/// <summary>
/// First of four loot box tables. The three lottery controllers after it have no Master prefix, so
/// a search for class names that begin with Master misses them.
/// </summary>
[MasterTable("memorial_photo_loot_boxes")]
public class MasterMemorialPhotoLootBoxController : SOTableController<Master.MemorialPhotoLootBox, Master.MemorialPhotoLootBoxContainer>;

/// <summary>
/// The row type is itself plural here and in the next two tables, so the container is named
/// LotteriesContainer, where other tables build it from a singular row name.
/// </summary>
[MasterTable("memorial_photo_loot_box_character_profile_lotteries")]
public class MemorialPhotoLootBoxCharacterProfileLotteriesController : SOTableController<Master.MemorialPhotoLootBoxCharacterProfileLotteries, Master.MemorialPhotoLootBoxCharacterProfileLotteriesContainer>;

[MasterTable("memorial_photo_loot_box_level_lotteries")]
public class MemorialPhotoLootBoxLevelLotteriesController : SOTableController<Master.MemorialPhotoLootBoxLevelLotteries, Master.MemorialPhotoLootBoxLevelLotteriesContainer>;

[MasterTable("memorial_photo_loot_box_skill_tree_lotteries")]
public class MemorialPhotoLootBoxSkillTreeLotteriesController : SOTableController<Master.MemorialPhotoLootBoxSkillTreeLotteries, Master.MemorialPhotoLootBoxSkillTreeLotteriesContainer>;

/// <summary>
/// This controller has no Master prefix either, though its row type is singular.
/// </summary>
[MasterTable("memorial_photo_skill_position_mappings")]
public class MemorialPhotoSkillPositionMappingController : SOTableController<Master.MemorialPhotoSkillPositionMapping, Master.MemorialPhotoSkillPositionMappingContainer>;

[MasterTable("permanent_character_voices")]
public class MasterPermanentCharacterVoiceController : SOTableController<Master.PermanentCharacterVoice, Master.PermanentCharacterVoiceContainer>;

/// <summary>
/// Skill data is cut into six tables from here on: skills, conditions, effects, formulas, grades
/// and worries. A lookup gives one kind of row, so putting a whole skill together takes several
/// controllers.
/// </summary>
[MasterTable("skills")]
public class MasterSkillController : SOTableController<Master.Skill, Master.SkillContainer>;

[MasterTable("skill_conditions")]
public class MasterSkillConditionController : SOTableController<Master.SkillCondition, Master.SkillConditionContainer>;

[MasterTable("skill_effects")]
public class MasterSkillEffectController : SOTableController<Master.SkillEffect, Master.SkillEffectContainer>;

[MasterTable("skill_formulas")]
public class MasterSkillFormulaController : SOTableController<Master.SkillFormula, Master.SkillFormulaContainer>;

[MasterTable("skill_grades")]
public class MasterSkillGradeController : SOTableController<Master.SkillGrade, Master.SkillGradeContainer>;

[MasterTable("skill_worries")]
public class MasterSkillWorryController : SOTableController<Master.SkillWorry, Master.SkillWorryContainer>;

/// <summary>
/// Separate from tidal_tactics further down, which has TidalTactic rows.
/// </summary>
[MasterTable("tactics")]
public class MasterTacticController : SOTableController<Master.Tactic, Master.TacticContainer>;

[MasterTable("tactic_effects")]
public class MasterTacticEffectController : SOTableController<Master.TacticEffect, Master.TacticEffectContainer>;

/// <summary>
/// Nodes, categories and relations are three tables. The trust_node tables are named in a similar
/// way; the compiler catches a TacticNode row used as a TrustNode, but not an int id passed to the
/// wrong controller.
/// </summary>
[MasterTable("tactic_nodes")]
public class MasterTacticNodeController : SOTableController<Master.TacticNode, Master.TacticNodeContainer>;

[MasterTable("tactic_node_categories")]
public class MasterTacticNodeCategoryController : SOTableController<Master.TacticNodeCategory, Master.TacticNodeCategoryContainer>;

[MasterTable("tactic_node_relations")]
public class MasterTacticNodeRelationController : SOTableController<Master.TacticNodeRelation, Master.TacticNodeRelationContainer>;

/// <summary>
/// Five team_skill tables start here, covering batting orders, element counts, pitchers, positions
/// and ranks. None of them is named team_skills alone.
/// </summary>
[MasterTable("team_skill_element_batting_orders")]
public class MasterTeamSkillElementBattingOrderController : SOTableController<Master.TeamSkillElementBattingOrder, Master.TeamSkillElementBattingOrderContainer>;

[MasterTable("team_skill_element_counts")]
public class MasterTeamSkillElementCountController : SOTableController<Master.TeamSkillElementCount, Master.TeamSkillElementCountContainer>;

[MasterTable("team_skill_pitchers")]
public class MasterTeamSkillPitcherController : SOTableController<Master.TeamSkillPitcher, Master.TeamSkillPitcherContainer>;

[MasterTable("team_skill_positions")]
public class MasterTeamSkillPositionController : SOTableController<Master.TeamSkillPosition, Master.TeamSkillPositionContainer>;

[MasterTable("team_skill_ranks")]
public class MasterTeamSkillRankController : SOTableController<Master.TeamSkillRank, Master.TeamSkillRankContainer>;

[MasterTable("throwing_forms")]
public class MasterThrowingFormController : SOTableController<Master.ThrowingForm, Master.ThrowingFormContainer>;

[MasterTable("tidal_tactics")]
public class MasterTidalTacticController : SOTableController<Master.TidalTactic, Master.TidalTacticContainer>;

/// <summary>
/// The trust tables run from here to the end, nine in all.
/// </summary>
[MasterTable("trust_effects")]
public class MasterTrustEffectController : SOTableController<Master.TrustEffect, Master.TrustEffectContainer>;

[MasterTable("trust_growth_curves")]
public class MasterTrustGrowthCurveController : SOTableController<Master.TrustGrowthCurve, Master.TrustGrowthCurveContainer>;

[MasterTable("trust_nodes")]
public class MasterTrustNodeController : SOTableController<Master.TrustNode, Master.TrustNodeContainer>;

/// <summary>
/// Quorvin.Model.Constants has a class of the same simple name, which holds the floats tier1 to
/// tier3. The Master qualifier makes clear that the table row is meant.
/// </summary>
[MasterTable("trust_node_character_compatibilities")]
public class MasterTrustNodeCharacterCompatibilityController : SOTableController<Master.TrustNodeCharacterCompatibility, Master.TrustNodeCharacterCompatibilityContainer>;

/// <summary>
/// Differs from trust_node_skill_categories by the word character, and the two have different row
/// types.
/// </summary>
[MasterTable("trust_node_character_skill_categories")]
public class MasterTrustNodeCharacterSkillCategoryController : SOTableController<Master.TrustNodeCharacterSkillCategory, Master.TrustNodeCharacterSkillCategoryContainer>;

[MasterTable("trust_node_skills")]
public class MasterTrustNodeSkillController : SOTableController<Master.TrustNodeSkill, Master.TrustNodeSkillContainer>;

[MasterTable("trust_node_skill_categories")]
public class MasterTrustNodeSkillCategoryController : SOTableController<Master.TrustNodeSkillCategory, Master.TrustNodeSkillCategoryContainer>;

[MasterTable("trust_points")]
public class MasterTrustPointController : SOTableController<Master.TrustPoint, Master.TrustPointContainer>;

/// <summary>
/// Materials are asked for in three tables: for awakenings, for memorial links and for trust ranks.
/// The row types are not shared, so code written for one doesn't accept the others.
/// </summary>
[MasterTable("trust_rank_material_requirements")]
public class MasterTrustRankMaterialRequirementController : SOTableController<Master.TrustRankMaterialRequirement, Master.TrustRankMaterialRequirementContainer>;
