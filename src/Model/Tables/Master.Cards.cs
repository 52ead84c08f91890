/*
 * Looks up the master tables for characters, skills, buddies, memorial photos, tactics and trust
 * nodes, each by its type. The properties hold nothing: a read goes through Of to
 * Rulebook.Current, so the table comes from the rulebook that is current at that moment, and two
 * threads can get different tables from the same property. Properties of type Table<T> go through
 * Rows, which only wraps the row type, while the others name a controller class. Code that keeps a
 * table, or values made from one, has to listen to OnAssetBundleUpdated, which is raised after the
 * rulebook has been reset.
 */
using Quorvin.Model;
using Quorvin.Model.Master;

namespace Quorvin.Manager;

public static partial class Master
{
    /// <summary>
    /// Rows turns the row type into Table&lt;ActGrowthCurve&gt; and hands that to Of, which asks
    /// the current rulebook for it. The row type must be a class with a public parameterless
    /// constructor that implements IMasterRecordKey, or the line does not compile. The Model prefix
    /// matters: a bare Master in this namespace is this class, while Model.Master is the namespace
    /// of the rows.
    /// </summary>
    public static Table<Model.Master.ActGrowthCurve> ActGrowthCurve => Rows<Model.Master.ActGrowthCurve>();
    /// <summary>
    /// Here the type argument is the controller itself, which must derive from Table and have a
    /// public parameterless constructor. Callers get the concrete class without a cast. Moving a
    /// table from Rows to a controller changes both the property's type and the type the rulebook
    /// is asked for, so other places that ask for Table&lt;T&gt; of the same rows must move with
    /// it.
    /// </summary>
    public static MasterAwakeningController Awakening => Of<MasterAwakeningController>();
    public static MasterAwakeningCharacterRequirementController AwakeningCharacterRequirement => Of<MasterAwakeningCharacterRequirementController>();
    public static MasterAwakeningMaterialRequirementController AwakeningMaterialRequirement => Of<MasterAwakeningMaterialRequirementController>();
    public static Table<Model.Master.BreakingBall> BreakingBall => Rows<Model.Master.BreakingBall>();
    /// <summary>
    /// A shared prefix does not mean a shared kind of table: this one is a plain Table, while the
    /// Character, GrowthCurve and Rank tables beside it have controllers.
    /// </summary>
    public static Table<Model.Master.BuddyAchievement> BuddyAchievement => Rows<Model.Master.BuddyAchievement>();
    public static MasterBuddyAchievementCharacterController BuddyAchievementCharacter => Of<MasterBuddyAchievementCharacterController>();
    public static MasterBuddyAchievementGrowthCurveController BuddyAchievementGrowthCurve => Of<MasterBuddyAchievementGrowthCurveController>();
    public static MasterBuddyAchievementRankController BuddyAchievementRank => Of<MasterBuddyAchievementRankController>();
    public static MasterBuddyCheerVoiceController BuddyCheerVoice => Of<MasterBuddyCheerVoiceController>();
    public static MasterBuddyLevelController BuddyLevel => Of<MasterBuddyLevelController>();
    public static MasterBuddyLevelEpisodeController BuddyLevelEpisode => Of<MasterBuddyLevelEpisodeController>();
    public static MasterBuddyLevelEpithetController BuddyLevelEpithet => Of<MasterBuddyLevelEpithetController>();
    public static Table<Model.Master.Capacity> Capacity => Rows<Model.Master.Capacity>();
    /// <summary>
    /// Each read is a new lookup. A loop over 100 cards that reads Master.Character inside its body
    /// asks the rulebook 100 times; a local variable asks once and also keeps the whole loop on one
    /// table.
    /// </summary>
    public static MasterCharacterController Character => Of<MasterCharacterController>();
    public static Table<Model.Master.CharacterCardVoice> CharacterCardVoice => Rows<Model.Master.CharacterCardVoice>();
    public static MasterCharacterDefaultBreakingBallController CharacterDefaultBreakingBall => Of<MasterCharacterDefaultBreakingBallController>();
    public static MasterCharacterExcessController CharacterExcess => Of<MasterCharacterExcessController>();
    /// <summary>
    /// Fielder and pitcher values are separate tables with separate row classes, for Status as well
    /// as Suitability. Code has to choose the property by role before it looks for a row.
    /// </summary>
    public static Table<Model.Master.CharacterFielderStatus> CharacterFielderStatus => Rows<Model.Master.CharacterFielderStatus>();
    public static Table<Model.Master.CharacterFielderSuitability> CharacterFielderSuitability => Rows<Model.Master.CharacterFielderSuitability>();
    public static MasterCharacterHallOfFameInbornSkillController CharacterHallOfFameInbornSkill => Of<MasterCharacterHallOfFameInbornSkillController>();
    public static MasterCharacterHallOfFameSpeechController CharacterHallOfFameSpeech => Of<MasterCharacterHallOfFameSpeechController>();
    public static MasterCharacterMemorialLinkController CharacterMemorialLink => Of<MasterCharacterMemorialLinkController>();
    /// <summary>
    /// Only the conditions are a plain table here; CharacterMemorialLink and
    /// CharacterMemorialLinkEpisode have controllers. MemorialLink, further down, is another table
    /// with its own row class.
    /// </summary>
    public static Table<Model.Master.CharacterMemorialLinkCondition> CharacterMemorialLinkCondition => Rows<Model.Master.CharacterMemorialLinkCondition>();
    public static MasterCharacterMemorialLinkEpisodeController CharacterMemorialLinkEpisode => Of<MasterCharacterMemorialLinkEpisodeController>();
    public static MasterCharacterPitcherMasteryController CharacterPitcherMastery => Of<MasterCharacterPitcherMasteryController>();
    public static Table<Model.Master.CharacterPitcherStatus> CharacterPitcherStatus => Rows<Model.Master.CharacterPitcherStatus>();
    public static Table<Model.Master.CharacterPitcherSuitability> CharacterPitcherSuitability => Rows<Model.Master.CharacterPitcherSuitability>();
    public static Table<Model.Master.CharacterPotential> CharacterPotential => Rows<Model.Master.CharacterPotential>();
    public static MasterCharacterProfileController CharacterProfile => Of<MasterCharacterProfileController>();
    public static MasterCharacterProfileCrystalBearMaxMapController CharacterProfileCrystalBearMaxMap =>
        Of<MasterCharacterProfileCrystalBearMaxMapController>();
    public static Table<Model.Master.CharacterProfileVoice> CharacterProfileVoice => Rows<Model.Master.CharacterProfileVoice>();
    public static MasterCharacterSerifInVoiceController CharacterSerifInVoice => Of<MasterCharacterSerifInVoiceController>();
    public static MasterCharacterSkillController CharacterSkill => Of<MasterCharacterSkillController>();
    public static MasterCharacterSkillConditionController CharacterSkillCondition => Of<MasterCharacterSkillConditionController>();
    public static MasterCharacterTacticArtController CharacterTacticArt => Of<MasterCharacterTacticArtController>();
    public static MasterCharacterTideBreakController CharacterTideBreak => Of<MasterCharacterTideBreakController>();
    public static Table<Model.Master.CharacterVoiceCondition> CharacterVoiceCondition => Rows<Model.Master.CharacterVoiceCondition>();
    public static Table<Model.Master.CharacterVoiceExtraVoice> CharacterVoiceExtraVoice => Rows<Model.Master.CharacterVoiceExtraVoice>();
    /// <summary>
    /// MasterTableFile.PathOf turns this row type into master/Epithet.csv, unless the type carries
    /// a ServerTableAttribute. Renaming the row class therefore changes the path, while renaming
    /// the property does not.
    /// </summary>
    public static Table<Model.Master.Epithet> Epithet => Rows<Model.Master.Epithet>();
    public static MasterGrowthTypeController GrowthType => Of<MasterGrowthTypeController>();
    public static Table<Model.Master.MemorialLink> MemorialLink => Rows<Model.Master.MemorialLink>();
    public static MasterMemorialLinkRequireMaterialController MemorialLinkRequireMaterial => Of<MasterMemorialLinkRequireMaterialController>();
    public static Table<Model.Master.MemorialPhotoLootBox> MemorialPhotoLootBox => Rows<Model.Master.MemorialPhotoLootBox>();
    /// <summary>
    /// The controllers of the three Lotteries tables and of MemorialPhotoSkillPositionMapping have
    /// no Master prefix, unlike the others in this list. A search for the usual Master...Controller
    /// pattern misses them.
    /// </summary>
    public static MemorialPhotoLootBoxCharacterProfileLotteriesController MemorialPhotoLootBoxCharacterProfileLotteries =>
        Of<MemorialPhotoLootBoxCharacterProfileLotteriesController>();
    public static MemorialPhotoLootBoxLevelLotteriesController MemorialPhotoLootBoxLevelLotteries => Of<MemorialPhotoLootBoxLevelLotteriesController>();
    public static MemorialPhotoLootBoxSkillTreeLotteriesController MemorialPhotoLootBoxSkillTreeLotteries =>
        Of<MemorialPhotoLootBoxSkillTreeLotteriesController>();
    public static MemorialPhotoSkillPositionMappingController MemorialPhotoSkillPositionMapping => Of<MemorialPhotoSkillPositionMappingController>();
    public static MasterPermanentCharacterVoiceController PermanentCharacterVoice => Of<MasterPermanentCharacterVoiceController>();
    /// <summary>
    /// Skill, CharacterSkill and TrustNodeSkill ask for three different controllers, so none of
    /// them is a filtered view of another.
    /// </summary>
    public static MasterSkillController Skill => Of<MasterSkillController>();
    public static Table<Model.Master.SkillFormula> SkillFormula => Rows<Model.Master.SkillFormula>();
    public static Table<Model.Master.SkillGrade> SkillGrade => Rows<Model.Master.SkillGrade>();
    public static Table<Model.Master.SkillWorry> SkillWorry => Rows<Model.Master.SkillWorry>();
    public static Table<Model.Master.Tactic> Tactic => Rows<Model.Master.Tactic>();
    public static MasterTacticNodeController TacticNode => Of<MasterTacticNodeController>();
    public static Table<Model.Master.TacticNodeCategory> TacticNodeCategory => Rows<Model.Master.TacticNodeCategory>();
    public static MasterTacticNodeRelationController TacticNodeRelation => Of<MasterTacticNodeRelationController>();
    public static MasterTeamSkillElementBattingOrderController TeamSkillElementBattingOrder => Of<MasterTeamSkillElementBattingOrderController>();
    public static MasterTeamSkillElementCountController TeamSkillElementCount => Of<MasterTeamSkillElementCountController>();
    public static MasterTeamSkillPitcherController TeamSkillPitcher => Of<MasterTeamSkillPitcherController>();
    public static MasterTeamSkillPositionController TeamSkillPosition => Of<MasterTeamSkillPositionController>();
    public static MasterTeamSkillRankController TeamSkillRank => Of<MasterTeamSkillRankController>();
    public static MasterTidalTacticController TidalTactic => Of<MasterTidalTacticController>();
    public static MasterTrustEffectController TrustEffect => Of<MasterTrustEffectController>();
    public static MasterTrustGrowthCurveController TrustGrowthCurve => Of<MasterTrustGrowthCurveController>();
    public static MasterTrustNodeController TrustNode => Of<MasterTrustNodeController>();
    public static MasterTrustNodeCharacterCompatibilityController TrustNodeCharacterCompatibility => Of<MasterTrustNodeCharacterCompatibilityController>();
    public static MasterTrustNodeCharacterSkillCategoryController TrustNodeCharacterSkillCategory => Of<MasterTrustNodeCharacterSkillCategoryController>();
    public static MasterTrustNodeSkillController TrustNodeSkill => Of<MasterTrustNodeSkillController>();
    public static Table<Model.Master.TrustNodeSkillCategory> TrustNodeSkillCategory => Rows<Model.Master.TrustNodeSkillCategory>();
    public static Table<Model.Master.TrustPoint> TrustPoint => Rows<Model.Master.TrustPoint>();
    /// <summary>
    /// To add a table, add one property. Its name must be unique across all parts of the partial
    /// class. Its place in the list has no effect, because these are expression bodies and nothing
    /// is initialised in order.
    /// </summary>
    public static MasterTrustRankMaterialRequirementController TrustRankMaterialRequirement => Of<MasterTrustRankMaterialRequirementController>();
}
