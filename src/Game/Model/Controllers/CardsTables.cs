/*
 * Declares lookup controllers for master tables, one empty class to a table. The MasterTable
 * attribute names the table, while SOTableController, given a row type and a container type,
 * supplies all the behaviour. The using directive lets row and container types be written without
 * a qualifier, but C# searches the enclosing namespace, Quorvin.Model, before that import, so a
 * simple name declared in both places binds to the Quorvin.Model type. Keep this in mind when
 * adding a table or a model class. Table names are plain strings, which the compiler doesn't
 * compare with the types beside them.
 */
using Quorvin.Model.Master;

namespace Quorvin.Model;

// Tables of cards, skills, bonds and tactics that are looked up by id only.

[MasterTable("act_growth_curves")]
public class MasterActGrowthCurveController : SOTableController<ActGrowthCurve, ActGrowthCurveContainer>;

/// <summary>
/// An awakening's requirements are not in this table: characters and materials each have a
/// requirement table below, with its own controller.
/// </summary>
[MasterTable("awakenings")]
public class MasterAwakeningController : SOTableController<Awakening, AwakeningContainer>;

[MasterTable("awakening_character_requirements")]
public class MasterAwakeningCharacterRequirementController : SOTableController<AwakeningCharacterRequirement, AwakeningCharacterRequirementContainer>;

[MasterTable("awakening_material_requirements")]
public class MasterAwakeningMaterialRequirementController : SOTableController<AwakeningMaterialRequirement, AwakeningMaterialRequirementContainer>;

/// <summary>
/// The counterpart for pitching is throwing_forms, further down, with ThrowingForm rows.
/// </summary>
[MasterTable("batting_forms")]
public class MasterBattingFormController : SOTableController<BattingForm, BattingFormContainer>;

[MasterTable("breaking_balls")]
public class MasterBreakingBallController : SOTableController<BreakingBall, BreakingBallContainer>;

[MasterTable("buddy_achievements")]
public class MasterBuddyAchievementController : SOTableController<BuddyAchievement, BuddyAchievementContainer>;

[MasterTable("buddy_achievement_characters")]
public class MasterBuddyAchievementCharacterController : SOTableController<BuddyAchievementCharacter, BuddyAchievementCharacterContainer>;

/// <summary>
/// Growth curves come in three tables, for acts, buddy achievements and trust. Each has its own row
/// type, so pick the controller by the thing that grows.
/// </summary>
[MasterTable("buddy_achievement_growth_curves")]
public class MasterBuddyAchievementGrowthCurveController : SOTableController<BuddyAchievementGrowthCurve, BuddyAchievementGrowthCurveContainer>;

[MasterTable("buddy_achievement_ranks")]
public class MasterBuddyAchievementRankController : SOTableController<BuddyAchievementRank, BuddyAchievementRankContainer>;

[MasterTable("buddy_cheer_voices")]
public class MasterBuddyCheerVoiceController : SOTableController<BuddyCheerVoice, BuddyCheerVoiceContainer>;

/// <summary>
/// Levels, their episodes and their epithets are three tables; this controller gives only the
/// BuddyLevel rows.
/// </summary>
[MasterTable("buddy_levels")]
public class MasterBuddyLevelController : SOTableController<BuddyLevel, BuddyLevelContainer>;

[MasterTable("buddy_level_episodes")]
public class MasterBuddyLevelEpisodeController : SOTableController<BuddyLevelEpisode, BuddyLevelEpisodeContainer>;

/// <summary>
/// Not the same as the epithets table, whose rows are Epithet. Ids are plain numbers, so looking
/// one up in the wrong table isn't caught when building.
/// </summary>
[MasterTable("buddy_level_epithets")]
public class MasterBuddyLevelEpithetController : SOTableController<BuddyLevelEpithet, BuddyLevelEpithetContainer>;

/// <summary>
/// Capacity becomes capacities, an irregular plural typed by hand; nothing here computes a table
/// name from a class name.
/// </summary>
[MasterTable("capacities")]
public class MasterCapacityController : SOTableController<Capacity, CapacityContainer>;

/// <summary>
/// The Master qualifier is needed on this row type. Plain Character would bind to
/// Quorvin.Model.Character, the player's own card, because the enclosing namespace is searched
/// before the using directive. CharacterContainer needs no qualifier.
/// </summary>
[MasterTable("characters")]
public class MasterCharacterController : SOTableController<Master.Character, CharacterContainer>;

[MasterTable("character_card_voices")]
public class MasterCharacterCardVoiceController : SOTableController<CharacterCardVoice, CharacterCardVoiceContainer>;

/// <summary>
/// Rows here are CharacterDefaultBreakingBall; an id from this table says nothing about a row in
/// breaking_balls.
/// </summary>
[MasterTable("character_default_breaking_balls")]
public class MasterCharacterDefaultBreakingBallController : SOTableController<CharacterDefaultBreakingBall, CharacterDefaultBreakingBallContainer>;

[MasterTable("character_excesses")]
public class MasterCharacterExcessController : SOTableController<CharacterExcess, CharacterExcessContainer>;

/// <summary>
/// Statuses and suitabilities are split by role, so the fielder tables here have pitcher twins
/// below. Masteries have no fielder twin.
/// </summary>
[MasterTable("character_fielder_statuses")]
public class MasterCharacterFielderStatusController : SOTableController<CharacterFielderStatus, CharacterFielderStatusContainer>;

[MasterTable("character_fielder_suitabilities")]
public class MasterCharacterFielderSuitabilityController : SOTableController<CharacterFielderSuitability, CharacterFielderSuitabilityContainer>;

/// <summary>
/// Inborn skills and speeches for the hall of fame have a table each, and neither shares a row type
/// with character_skills.
/// </summary>
[MasterTable("character_hall_of_fame_inborn_skills")]
public class MasterCharacterHallOfFameInbornSkillController : SOTableController<CharacterHallOfFameInbornSkill, CharacterHallOfFameInbornSkillContainer>;

[MasterTable("character_hall_of_fame_speeches")]
public class MasterCharacterHallOfFameSpeechController : SOTableController<CharacterHallOfFameSpeech, CharacterHallOfFameSpeechContainer>;

[MasterTable("character_image_position_correction_values")]
public class MasterCharacterImagePositionCorrectionValueController : SOTableController<CharacterImagePositionCorrectionValue, CharacterImagePositionCorrectionValueContainer>;

/// <summary>
/// The link, its conditions and its episodes each have a controller, so following one link through
/// all three takes three lookups.
/// </summary>
[MasterTable("character_memorial_links")]
public class MasterCharacterMemorialLinkController : SOTableController<CharacterMemorialLink, CharacterMemorialLinkContainer>;

[MasterTable("character_memorial_link_conditions")]
public class MasterCharacterMemorialLinkConditionController : SOTableController<CharacterMemorialLinkCondition, CharacterMemorialLinkConditionContainer>;

[MasterTable("character_memorial_link_episodes")]
public class MasterCharacterMemorialLinkEpisodeController : SOTableController<CharacterMemorialLinkEpisode, CharacterMemorialLinkEpisodeContainer>;

[MasterTable("character_pitcher_masteries")]
public class MasterCharacterPitcherMasteryController : SOTableController<CharacterPitcherMastery, CharacterPitcherMasteryContainer>;

[MasterTable("character_pitcher_statuses")]
public class MasterCharacterPitcherStatusController : SOTableController<CharacterPitcherStatus, CharacterPitcherStatusContainer>;

[MasterTable("character_pitcher_suitabilities")]
public class MasterCharacterPitcherSuitabilityController : SOTableController<CharacterPitcherSuitability, CharacterPitcherSuitabilityContainer>;

[MasterTable("character_potentials")]
public class MasterCharacterPotentialController : SOTableController<CharacterPotential, CharacterPotentialContainer>;

/// <summary>
/// Several cards can share one profile, as GetCharactersByProfileId shows by returning a list, so a
/// card's characterId is not a key for this table.
/// </summary>
[MasterTable("character_profiles")]
public class MasterCharacterProfileController : SOTableController<CharacterProfile, CharacterProfileContainer>;

[MasterTable("character_profile_crystal_bear_max_maps")]
public class MasterCharacterProfileCrystalBearMaxMapController : SOTableController<CharacterProfileCrystalBearMaxMap, CharacterProfileCrystalBearMaxMapContainer>;

/// <summary>
/// Profile voices, as against the card voices in character_card_voices; the row types keep the two
/// apart when building.
/// </summary>
[MasterTable("character_profile_voices")]
public class MasterCharacterProfileVoiceController : SOTableController<CharacterProfileVoice, CharacterProfileVoiceContainer>;

[MasterTable("character_serif_in_voices")]
public class MasterCharacterSerifInVoiceController : SOTableController<CharacterSerifInVoice, CharacterSerifInVoiceContainer>;

/// <summary>
/// Easily mistaken for the skills table further down. MasterCharacterSkillController gives
/// CharacterSkill rows, and the same split by prefix holds for the conditions.
/// </summary>
[MasterTable("character_skills")]
public class MasterCharacterSkillController : SOTableController<CharacterSkill, CharacterSkillContainer>;

[MasterTable("character_skill_conditions")]
public class MasterCharacterSkillConditionController : SOTableController<CharacterSkillCondition, CharacterSkillConditionContainer>;

[MasterTable("character_tactic_arts")]
public class MasterCharacterTacticArtController : SOTableController<CharacterTacticArt, CharacterTacticArtContainer>;

[MasterTable("character_tide_breaks")]
public class MasterCharacterTideBreakController : SOTableController<CharacterTideBreak, CharacterTideBreakContainer>;

/// <summary>
/// Conditions and extra voices have a table each; the row type of the second repeats the word
/// Voice, just as its table name does.
/// </summary>
[MasterTable("character_voice_conditions")]
public class MasterCharacterVoiceConditionController : SOTableController<CharacterVoiceCondition, CharacterVoiceConditionContainer>;

[MasterTable("character_voice_extra_voices")]
public class MasterCharacterVoiceExtraVoiceController : SOTableController<CharacterVoiceExtraVoice, CharacterVoiceExtraVoiceContainer>;

[MasterTable("epithets")]
public class MasterEpithetController : SOTableController<Epithet, EpithetContainer>;

[MasterTable("growth_types")]
public class MasterGrowthTypeController : SOTableController<GrowthType, GrowthTypeContainer>;

/// <summary>
/// Without the character prefix, this is a different table from character_memorial_links, and its
/// materials are in the table that follows.
/// </summary>
[MasterTable("memorial_links")]
public class MasterMemorialLinkController : SOTableController<MemorialLink, MemorialLinkContainer>;

/// <summary>
/// The table name and the type names both say require; a new spelling has to keep the string equal
/// to the real table name.
/// </summary>
[MasterTable("memorial_link_require_materials")]
public class MasterMemorialLinkRequireMaterialController : SOTableController<MemorialLinkRequireMaterial, MemorialLinkRequireMaterialContainer>;

[MasterTable("memorial_photo_loot_boxes")]
public class MasterMemorialPhotoLootBoxController : SOTableController<MemorialPhotoLootBox, MemorialPhotoLootBoxContainer>;

/// <summary>
/// Three lottery tables follow, for character profiles, levels and skill trees. Their row types end
/// in the plural Lotteries and their controllers have no Master prefix, unlike the loot box
/// controller above.
/// </summary>
[MasterTable("memorial_photo_loot_box_character_profile_lotteries")]
public class MemorialPhotoLootBoxCharacterProfileLotteriesController : SOTableController<MemorialPhotoLootBoxCharacterProfileLotteries, MemorialPhotoLootBoxCharacterProfileLotteriesContainer>;

[MasterTable("memorial_photo_loot_box_level_lotteries")]
public class MemorialPhotoLootBoxLevelLotteriesController : SOTableController<MemorialPhotoLootBoxLevelLotteries, MemorialPhotoLootBoxLevelLotteriesContainer>;

[MasterTable("memorial_photo_loot_box_skill_tree_lotteries")]
public class MemorialPhotoLootBoxSkillTreeLotteriesController : SOTableController<MemorialPhotoLootBoxSkillTreeLotteries, MemorialPhotoLootBoxSkillTreeLotteriesContainer>;

/// <summary>
/// The last of the controllers here without the Master prefix; renaming it would not touch the
/// table name, which is a separate string.
/// </summary>
[MasterTable("memorial_photo_skill_position_mappings")]
public class MemorialPhotoSkillPositionMappingController : SOTableController<MemorialPhotoSkillPositionMapping, MemorialPhotoSkillPositionMappingContainer>;

[MasterTable("permanent_character_voices")]
public class MasterPermanentCharacterVoiceController : SOTableController<PermanentCharacterVoice, PermanentCharacterVoiceContainer>;

[MasterTable("skills")]
public class MasterSkillController : SOTableController<Skill, SkillContainer>;

/// <summary>
/// Conditions, effects, formulas, grades and worries are split from the skills themselves, each
/// with its own row type and controller.
/// </summary>
[MasterTable("skill_conditions")]
public class MasterSkillConditionController : SOTableController<SkillCondition, SkillConditionContainer>;

[MasterTable("skill_effects")]
public class MasterSkillEffectController : SOTableController<SkillEffect, SkillEffectContainer>;

[MasterTable("skill_formulas")]
public class MasterSkillFormulaController : SOTableController<SkillFormula, SkillFormulaContainer>;

[MasterTable("skill_grades")]
public class MasterSkillGradeController : SOTableController<SkillGrade, SkillGradeContainer>;

[MasterTable("skill_worries")]
public class MasterSkillWorryController : SOTableController<SkillWorry, SkillWorryContainer>;

/// <summary>
/// Tactics are separate from tidal_tactics and from character_tactic_arts, which both have their
/// own row types.
/// </summary>
[MasterTable("tactics")]
public class MasterTacticController : SOTableController<Tactic, TacticContainer>;

[MasterTable("tactic_effects")]
public class MasterTacticEffectController : SOTableController<TacticEffect, TacticEffectContainer>;

/// <summary>
/// The nodes are listed here, and the relations between them are rows of a separate table,
/// tactic_node_relations.
/// </summary>
[MasterTable("tactic_nodes")]
public class MasterTacticNodeController : SOTableController<TacticNode, TacticNodeContainer>;

[MasterTable("tactic_node_categories")]
public class MasterTacticNodeCategoryController : SOTableController<TacticNodeCategory, TacticNodeCategoryContainer>;

[MasterTable("tactic_node_relations")]
public class MasterTacticNodeRelationController : SOTableController<TacticNodeRelation, TacticNodeRelationContainer>;

/// <summary>
/// Batting orders and counts are the two team skill tables with element in their names; pitchers,
/// positions and ranks follow without it.
/// </summary>
[MasterTable("team_skill_element_batting_orders")]
public class MasterTeamSkillElementBattingOrderController : SOTableController<TeamSkillElementBattingOrder, TeamSkillElementBattingOrderContainer>;

[MasterTable("team_skill_element_counts")]
public class MasterTeamSkillElementCountController : SOTableController<TeamSkillElementCount, TeamSkillElementCountContainer>;

[MasterTable("team_skill_pitchers")]
public class MasterTeamSkillPitcherController : SOTableController<TeamSkillPitcher, TeamSkillPitcherContainer>;

[MasterTable("team_skill_positions")]
public class MasterTeamSkillPositionController : SOTableController<TeamSkillPosition, TeamSkillPositionContainer>;

[MasterTable("team_skill_ranks")]
public class MasterTeamSkillRankController : SOTableController<TeamSkillRank, TeamSkillRankContainer>;

[MasterTable("throwing_forms")]
public class MasterThrowingFormController : SOTableController<ThrowingForm, ThrowingFormContainer>;

[MasterTable("tidal_tactics")]
public class MasterTidalTacticController : SOTableController<TidalTactic, TidalTacticContainer>;

/// <summary>
/// From here on the tables concern trust: effects, a growth curve, nodes with their skills and
/// categories, points and rank requirements.
/// </summary>
[MasterTable("trust_effects")]
public class MasterTrustEffectController : SOTableController<TrustEffect, TrustEffectContainer>;

[MasterTable("trust_growth_curves")]
public class MasterTrustGrowthCurveController : SOTableController<TrustGrowthCurve, TrustGrowthCurveContainer>;

[MasterTable("trust_nodes")]
public class MasterTrustNodeController : SOTableController<TrustNode, TrustNodeContainer>;

/// <summary>
/// Quorvin.Model.Constants also has a class called TrustNodeCharacterCompatibility, with three tier
/// values. That namespace isn't imported here; importing it beside Quorvin.Model.Master would make
/// the simple name ambiguous.
/// </summary>
[MasterTable("trust_node_character_compatibilities")]
public class MasterTrustNodeCharacterCompatibilityController : SOTableController<TrustNodeCharacterCompatibility, TrustNodeCharacterCompatibilityContainer>;

/// <summary>
/// Read the name with care: trust_node_skill_categories lacks the word character and has other
/// rows.
/// </summary>
[MasterTable("trust_node_character_skill_categories")]
public class MasterTrustNodeCharacterSkillCategoryController : SOTableController<TrustNodeCharacterSkillCategory, TrustNodeCharacterSkillCategoryContainer>;

[MasterTable("trust_node_skills")]
public class MasterTrustNodeSkillController : SOTableController<TrustNodeSkill, TrustNodeSkillContainer>;

[MasterTable("trust_node_skill_categories")]
public class MasterTrustNodeSkillCategoryController : SOTableController<TrustNodeSkillCategory, TrustNodeSkillCategoryContainer>;

[MasterTable("trust_points")]
public class MasterTrustPointController : SOTableController<TrustPoint, TrustPointContainer>;

/// <summary>
/// Third of the material tables, after those for awakenings and memorial links. Its row type is its
/// own, so a requirement row from another table can't stand in for one of these.
/// </summary>
[MasterTable("trust_rank_material_requirements")]
public class MasterTrustRankMaterialRequirementController : SOTableController<TrustRankMaterialRequirement, TrustRankMaterialRequirementContainer>;
