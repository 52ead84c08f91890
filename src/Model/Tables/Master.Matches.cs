/*
 * Extends Master with the tables for competitions, league matches, live match comments, stairs,
 * rankings and team contests. A property only selects a table by type through Rows or Of; joining
 * a reward to its group, set or sheet is left to the controllers and callers. Tables that belong
 * together should be read under the same current rulebook, that is on the same thread and with no
 * asset bundle update in between. Several features repeat the same suffixes, such as
 * RankRewardContent and MatchTimesReward, but with types of their own.
 */
using Quorvin.Model;
using Quorvin.Model.Master;

namespace Quorvin.Manager;

public static partial class Master
{
    public static Table<Model.Master.CommonEvaluationParameter> CommonEvaluationParameter => Rows<Model.Master.CommonEvaluationParameter>();
    /// <summary>
    /// The competition and its areas are plain tables, while the mapping, the challenge tags and
    /// the classes have controllers. Passing Competition to code that expects a controller does not
    /// compile.
    /// </summary>
    public static Table<Model.Master.Competition> Competition => Rows<Model.Master.Competition>();
    public static Table<Model.Master.CompetitionArea> CompetitionArea => Rows<Model.Master.CompetitionArea>();
    public static MasterCompetitionAreaMappingController CompetitionAreaMapping => Of<MasterCompetitionAreaMappingController>();
    public static MasterCompetitionChallengeTagController CompetitionChallengeTag => Of<MasterCompetitionChallengeTagController>();
    public static MasterCompetitionChallengeTagSetController CompetitionChallengeTagSet => Of<MasterCompetitionChallengeTagSetController>();
    public static MasterCompetitionClassController CompetitionClass => Of<MasterCompetitionClassController>();
    /// <summary>
    /// Plain rows, although CompetitionClass has a controller. Whatever that class adds is not
    /// available on this table.
    /// </summary>
    public static Table<Model.Master.CompetitionClassReward> CompetitionClassReward => Rows<Model.Master.CompetitionClassReward>();
    public static MasterCompetitionMatchTimesRewardController CompetitionMatchTimesReward => Of<MasterCompetitionMatchTimesRewardController>();
    public static MasterCompetitionPointAdjustmentCharacterController CompetitionPointAdjustmentCharacter =>
        Of<MasterCompetitionPointAdjustmentCharacterController>();
    public static MasterCompetitionRankRewardContentController CompetitionRankRewardContent => Of<MasterCompetitionRankRewardContentController>();
    /// <summary>
    /// The sheet is a plain table here and only its content has a controller. Ranking and Scarecrow
    /// have controllers for both, so code for their sheets cannot be carried over unchanged.
    /// </summary>
    public static Table<Model.Master.CompetitionRankRewardSheet> CompetitionRankRewardSheet => Rows<Model.Master.CompetitionRankRewardSheet>();
    public static MasterCompetitionSameLocalRewardController CompetitionSameLocalReward => Of<MasterCompetitionSameLocalRewardController>();
    public static MasterCompetitionSkillConversionController CompetitionSkillConversion => Of<MasterCompetitionSkillConversionController>();
    public static Table<Model.Master.LeagueMatch> LeagueMatch => Rows<Model.Master.LeagueMatch>();
    public static Table<Model.Master.LeagueMatchEnemyRange> LeagueMatchEnemyRange => Rows<Model.Master.LeagueMatchEnemyRange>();
    public static MasterLeagueMatchLevelController LeagueMatchLevel => Of<MasterLeagueMatchLevelController>();
    public static MasterLeagueMatchRewardController LeagueMatchReward => Of<MasterLeagueMatchRewardController>();
    /// <summary>
    /// The group is a plain table between two controllers, LeagueMatchReward and
    /// LeagueMatchRewardSet. This property gives only the group's own rows, and the rewards have to
    /// be read through the others.
    /// </summary>
    public static Table<Model.Master.LeagueMatchRewardGroup> LeagueMatchRewardGroup => Rows<Model.Master.LeagueMatchRewardGroup>();
    public static MasterLeagueMatchRewardSetController LeagueMatchRewardSet => Of<MasterLeagueMatchRewardSetController>();
    public static MasterLeagueMatchSetController LeagueMatchSet => Of<MasterLeagueMatchSetController>();
    public static MasterLeagueMatchVipRateRewardController LeagueMatchVipRateReward => Of<MasterLeagueMatchVipRateRewardController>();
    public static Table<Model.Master.LeagueMatchVipTopChallenge> LeagueMatchVipTopChallenge => Rows<Model.Master.LeagueMatchVipTopChallenge>();
    public static MasterLeagueMatchVipTopChallengeMatchConditionController LeagueMatchVipTopChallengeMatchCondition =>
        Of<MasterLeagueMatchVipTopChallengeMatchConditionController>();
    /// <summary>
    /// The order conditions are plain rows, while the match conditions just above come from a
    /// controller. Both belong to the same challenge by name, yet they need different handling
    /// because their types differ.
    /// </summary>
    public static Table<Model.Master.LeagueMatchVipTopChallengeOrderCondition> LeagueMatchVipTopChallengeOrderCondition =>
        Rows<Model.Master.LeagueMatchVipTopChallengeOrderCondition>();
    /// <summary>
    /// An ordinary row table. The name does not mean a copy local to the thread or the request;
    /// which tables are used is decided by Rulebook.Current alone.
    /// </summary>
    public static Table<Model.Master.Local> Local => Rows<Model.Master.Local>();
    public static MasterMatchGradeEvaluateController MatchGradeEvaluate => Of<MasterMatchGradeEvaluateController>();
    public static MasterMatchLiveCommentController MatchLiveComment => Of<MasterMatchLiveCommentController>();
    /// <summary>
    /// The live conditions are split over four controllers: Start, Atbat, AtbatResult and End. A
    /// new kind of condition needs its own property, or a change in one of these types.
    /// </summary>
    public static MasterMatchLiveConditionAtbatController MatchLiveConditionAtbat => Of<MasterMatchLiveConditionAtbatController>();
    public static MasterMatchLiveConditionAtbatResultController MatchLiveConditionAtbatResult => Of<MasterMatchLiveConditionAtbatResultController>();
    public static MasterMatchLiveConditionEndController MatchLiveConditionEnd => Of<MasterMatchLiveConditionEndController>();
    public static MasterMatchLiveConditionStartController MatchLiveConditionStart => Of<MasterMatchLiveConditionStartController>();
    public static Table<Model.Master.MatchLiveEmotion> MatchLiveEmotion => Rows<Model.Master.MatchLiveEmotion>();
    public static Table<Model.Master.MatchLiveEmotionGroup> MatchLiveEmotionGroup => Rows<Model.Master.MatchLiveEmotionGroup>();
    /// <summary>
    /// Separate from OrivelleStairsGameStageWinCondition, which has its own row class. A column
    /// added to one does not appear in the other.
    /// </summary>
    public static Table<Model.Master.MatchWinCondition> MatchWinCondition => Rows<Model.Master.MatchWinCondition>();
    public static Table<Model.Master.OrivelleMatchYouthRankConfig> OrivelleMatchYouthRankConfig => Rows<Model.Master.OrivelleMatchYouthRankConfig>();
    public static Table<Model.Master.OrivelleStairsChapter> OrivelleStairsChapter => Rows<Model.Master.OrivelleStairsChapter>();
    /// <summary>
    /// The stage and its four companion tables, FirstWinReward, RequireResource,
    /// TeamGradeScoreRecommendation and WinCondition, are all plain. No property returns them
    /// joined, so a caller that needs a complete stage reads five tables.
    /// </summary>
    public static Table<Model.Master.OrivelleStairsGameStage> OrivelleStairsGameStage => Rows<Model.Master.OrivelleStairsGameStage>();
    public static Table<Model.Master.OrivelleStairsGameStageFirstWinReward> OrivelleStairsGameStageFirstWinReward =>
        Rows<Model.Master.OrivelleStairsGameStageFirstWinReward>();
    public static Table<Model.Master.OrivelleStairsGameStageRequireResource> OrivelleStairsGameStageRequireResource =>
        Rows<Model.Master.OrivelleStairsGameStageRequireResource>();
    public static Table<Model.Master.OrivelleStairsGameStageTeamGradeScoreRecommendation> OrivelleStairsGameStageTeamGradeScoreRecommendation =>
        Rows<Model.Master.OrivelleStairsGameStageTeamGradeScoreRecommendation>();
    public static Table<Model.Master.OrivelleStairsGameStageWinCondition> OrivelleStairsGameStageWinCondition =>
        Rows<Model.Master.OrivelleStairsGameStageWinCondition>();
    public static Table<Model.Master.OrivelleStairsPeriod> OrivelleStairsPeriod => Rows<Model.Master.OrivelleStairsPeriod>();
    /// <summary>
    /// The only controller among the Orivelle properties. Code that treats the whole group as
    /// Table&lt;T&gt; of a row class must make an exception here.
    /// </summary>
    public static MasterOrivelleStairsPointRewardController OrivelleStairsPointReward => Of<MasterOrivelleStairsPointRewardController>();
    public static Table<Model.Master.OrivelleStairsSeries> OrivelleStairsSeries => Rows<Model.Master.OrivelleStairsSeries>();
    public static Table<Model.Master.OrivelleStairsStoryStage> OrivelleStairsStoryStage => Rows<Model.Master.OrivelleStairsStoryStage>();
    public static Table<Model.Master.Ranking> Ranking => Rows<Model.Master.Ranking>();
    /// <summary>
    /// The drop rewards and their groups are both plain tables, whereas the point, rank and score
    /// bonus tables of Ranking have controllers.
    /// </summary>
    public static Table<Model.Master.RankingDropReward> RankingDropReward => Rows<Model.Master.RankingDropReward>();
    public static Table<Model.Master.RankingDropRewardGroup> RankingDropRewardGroup => Rows<Model.Master.RankingDropRewardGroup>();
    public static MasterRankingPointRewardController RankingPointReward => Of<MasterRankingPointRewardController>();
    public static MasterRankingRankRewardContentController RankingRankRewardContent => Of<MasterRankingRankRewardContentController>();
    public static MasterRankingRankRewardSheetController RankingRankRewardSheet => Of<MasterRankingRankRewardSheetController>();
    public static MasterRankingScoreBonusController RankingScoreBonus => Of<MasterRankingScoreBonusController>();
    public static Table<Model.Master.Scarecrow> Scarecrow => Rows<Model.Master.Scarecrow>();
    /// <summary>
    /// Has the same suffix as CompetitionMatchTimesReward but asks for a different controller, so a
    /// change to one reward rule does not reach the other.
    /// </summary>
    public static MasterScarecrowMatchTimesRewardController ScarecrowMatchTimesReward => Of<MasterScarecrowMatchTimesRewardController>();
    public static MasterScarecrowRankRewardContentController ScarecrowRankRewardContent => Of<MasterScarecrowRankRewardContentController>();
    public static MasterScarecrowRankRewardSheetController ScarecrowRankRewardSheet => Of<MasterScarecrowRankRewardSheetController>();
    public static Table<Model.Master.TeamContest> TeamContest => Rows<Model.Master.TeamContest>();
    public static Table<Model.Master.TeamContestBattle> TeamContestBattle => Rows<Model.Master.TeamContestBattle>();
    /// <summary>
    /// Rewards for a battle and for the contest as a whole are two controllers. TeamContest and
    /// TeamContestBattle themselves are plain tables.
    /// </summary>
    public static MasterTeamContestBattleRewardController TeamContestBattleReward => Of<MasterTeamContestBattleRewardController>();
    public static MasterTeamContestRewardController TeamContestReward => Of<MasterTeamContestRewardController>();
    public static MasterTeamContestTeamController TeamContestTeam => Of<MasterTeamContestTeamController>();
    public static MasterTeamGradeScoreController TeamGradeScore => Of<MasterTeamGradeScoreController>();
    /// <summary>
    /// Asks for a controller of its own, not for a part of TeamGradeScore. Code that uses both
    /// should read them close together, so that an update does not fall between the two reads.
    /// </summary>
    public static MasterTeamGradeScorePotentialConversionController TeamGradeScorePotentialConversion =>
        Of<MasterTeamGradeScorePotentialConversionController>();
}
