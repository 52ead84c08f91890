/*
 * Binds tables to their types through classes without members: the attribute gives the name of the
 * table, and SOTableController receives the type of its rows and that of the container. All
 * behaviour therefore comes from the base class, and a new table of this kind needs just one more
 * declaration, in which the name, the row type and the container have to belong together. A table
 * that is also searched by another column needs a controller with a RowIndex instead, as
 * MasterSuccessSectionController has.
 */
namespace Quorvin.Model;

// Tables of cards, skills, bonds and tactics that are looked up by id only.

[MasterTable("act_growth_curves")]
public class MasterActGrowthCurveController : SOTableController<Master.ActGrowthCurve, Master.ActGrowthCurveContainer>;

/// <summary>
/// Master in the type arguments is the namespace Quorvin.Model.Master with the row types, not the
/// static class Quorvin.Manager.Master through which tables are reached.
/// </summary>
[MasterTable("batting_forms")]
public class MasterBattingFormController : SOTableController<Master.BattingForm, Master.BattingFormContainer>;

[MasterTable("breaking_balls")]
public class MasterBreakingBallController : SOTableController<Master.BreakingBall, Master.BreakingBallContainer>;

[MasterTable("buddy_achievements")]
public class MasterBuddyAchievementController : SOTableController<Master.BuddyAchievement, Master.BuddyAchievementContainer>;

[MasterTable("capacities")]
public class MasterCapacityController : SOTableController<Master.Capacity, Master.CapacityContainer>;

/// <summary>
/// One of several voice tables with similar names. Each has its own row type, so check the type
/// arguments as well as the table name when one is copied.
/// </summary>
[MasterTable("character_card_voices")]
public class MasterCharacterCardVoiceController : SOTableController<Master.CharacterCardVoice, Master.CharacterCardVoiceContainer>;

/// <summary>
/// The name is spelled out because it doesn't follow from the class name by adding an s: status
/// becomes statuses here, and suitability becomes suitabilities below.
/// </summary>
[MasterTable("character_fielder_statuses")]
public class MasterCharacterFielderStatusController : SOTableController<Master.CharacterFielderStatus, Master.CharacterFielderStatusContainer>;

[MasterTable("character_fielder_suitabilities")]
public class MasterCharacterFielderSuitabilityController : SOTableController<Master.CharacterFielderSuitability, Master.CharacterFielderSuitabilityContainer>;

/// <summary>
/// The attribute is on the controller, whereas tables such as success_sections have it on the row
/// class. DataHidingManager.GetTableNameOf reads it from exactly the type that it is given.
/// </summary>
[MasterTable("character_image_position_correction_values")]
public class MasterCharacterImagePositionCorrectionValueController
    : SOTableController<Master.CharacterImagePositionCorrectionValue, Master.CharacterImagePositionCorrectionValueContainer>;

[MasterTable("character_memorial_link_conditions")]
public class MasterCharacterMemorialLinkConditionController
    : SOTableController<Master.CharacterMemorialLinkCondition, Master.CharacterMemorialLinkConditionContainer>;

/// <summary>
/// Pitchers and fielders have separate tables and row types for status and for suitability, so an
/// id has to be looked up in the table of the right kind.
/// </summary>
[MasterTable("character_pitcher_statuses")]
public class MasterCharacterPitcherStatusController : SOTableController<Master.CharacterPitcherStatus, Master.CharacterPitcherStatusContainer>;

[MasterTable("character_pitcher_suitabilities")]
public class MasterCharacterPitcherSuitabilityController : SOTableController<Master.CharacterPitcherSuitability, Master.CharacterPitcherSuitabilityContainer>;

[MasterTable("character_potentials")]
public class MasterCharacterPotentialController : SOTableController<Master.CharacterPotential, Master.CharacterPotentialContainer>;

[MasterTable("character_profile_voices")]
public class MasterCharacterProfileVoiceController : SOTableController<Master.CharacterProfileVoice, Master.CharacterProfileVoiceContainer>;

[MasterTable("character_serif_in_voices")]
public class MasterCharacterSerifInVoiceController : SOTableController<Master.CharacterSerifInVoice, Master.CharacterSerifInVoiceContainer>;

[MasterTable("character_voice_conditions")]
public class MasterCharacterVoiceConditionController : SOTableController<Master.CharacterVoiceCondition, Master.CharacterVoiceConditionContainer>;

[MasterTable("character_voice_extra_voices")]
public class MasterCharacterVoiceExtraVoiceController : SOTableController<Master.CharacterVoiceExtraVoice, Master.CharacterVoiceExtraVoiceContainer>;

[MasterTable("epithets")]
public class MasterEpithetController : SOTableController<Master.Epithet, Master.EpithetContainer>;

[MasterTable("memorial_links")]
public class MasterMemorialLinkController : SOTableController<Master.MemorialLink, Master.MemorialLinkContainer>;

[MasterTable("memorial_photo_loot_boxes")]
public class MasterMemorialPhotoLootBoxController : SOTableController<Master.MemorialPhotoLootBox, Master.MemorialPhotoLootBoxContainer>;

/// <summary>
/// Conditions, effects, formulas, grades and worries of skills are separate tables, and nothing
/// here joins them: a caller has to look up each one by the id of its own row.
/// </summary>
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

[MasterTable("tactics")]
public class MasterTacticController : SOTableController<Master.Tactic, Master.TacticContainer>;

/// <summary>
/// Separate from tactics, with its own row type; the two names differ by one word, so take care
/// which of them a lookup needs.
/// </summary>
[MasterTable("tactic_effects")]
public class MasterTacticEffectController : SOTableController<Master.TacticEffect, Master.TacticEffectContainer>;

[MasterTable("tactic_node_categories")]
public class MasterTacticNodeCategoryController : SOTableController<Master.TacticNodeCategory, Master.TacticNodeCategoryContainer>;

[MasterTable("throwing_forms")]
public class MasterThrowingFormController : SOTableController<Master.ThrowingForm, Master.ThrowingFormContainer>;

[MasterTable("trust_node_skill_categories")]
public class MasterTrustNodeSkillCategoryController : SOTableController<Master.TrustNodeSkillCategory, Master.TrustNodeSkillCategoryContainer>;

[MasterTable("trust_points")]
public class MasterTrustPointController : SOTableController<Master.TrustPoint, Master.TrustPointContainer>;
