/*
 * Declares a controller without a body for each row type, so the behaviour comes from
 * SOTableController. Constructing one subscribes its Reset to Manager.Master.OnAssetBundleUpdated,
 * and Load then fetches the rows through MasterTableFile by row type. Two names are in play: the
 * attribute carries a snake-case plural, while ResourcePath and AssetPath are built from the name
 * of the row type. Renaming a row type therefore moves its paths but leaves the attribute as it
 * was. The classes share no state, and a new table needs only a row type, its container and an
 * attribute.
 */
namespace Quorvin.Model;

// Tables of matches, stairs, leagues and events that are looked up by id only.

[MasterTable("common_evaluation_parameters")]
public class MasterCommonEvaluationParameterController : SOTableController<Master.CommonEvaluationParameter, Master.CommonEvaluationParameterContainer>;

/// <summary>
/// The row type gives ResourcePath "Master/Competition" and AssetPath
/// "Master/Competition/competitionTable". The plural in the attribute plays no part in either.
/// </summary>
[MasterTable("competitions")]
public class MasterCompetitionController : SOTableController<Master.Competition, Master.CompetitionContainer>;

/// <summary>
/// "Master/" at the start of the paths is a literal in the base class. It isn't taken from the
/// qualifier of Master.CompetitionArea, because Type.Name leaves that out.
/// </summary>
[MasterTable("competition_areas")]
public class MasterCompetitionAreaController : SOTableController<Master.CompetitionArea, Master.CompetitionAreaContainer>;

/// <summary>
/// Only the first letter is lowered for the asset name and the inner capitals stay, so
/// CompetitionAreaMapping ends in "competitionAreaMappingTable".
/// </summary>
[MasterTable("competition_area_mappings")]
public class MasterCompetitionAreaMappingController : SOTableController<Master.CompetitionAreaMapping, Master.CompetitionAreaMappingContainer>;

[MasterTable("competition_challenge_tags")]
public class MasterCompetitionChallengeTagController : SOTableController<Master.CompetitionChallengeTag, Master.CompetitionChallengeTagContainer>;

/// <summary>
/// Tags and tag sets are separate tables with their own Reset. Clearing one directly leaves the
/// rows of the other loaded; only the asset update event reaches both.
/// </summary>
[MasterTable("competition_challenge_tag_sets")]
public class MasterCompetitionChallengeTagSetController : SOTableController<Master.CompetitionChallengeTagSet, Master.CompetitionChallengeTagSetContainer>;

/// <summary>
/// The plural here is "classes", so the attribute can't be worked out by adding an "s" to the row
/// name. It has to be written by hand.
/// </summary>
[MasterTable("competition_classes")]
public class MasterCompetitionClassController : SOTableController<Master.CompetitionClass, Master.CompetitionClassContainer>;

/// <summary>
/// The base class requires the container to be an ArrayContainer of the same row type. Pairing this
/// row with the container of CompetitionClass would not compile.
/// </summary>
[MasterTable("competition_class_rewards")]
public class MasterCompetitionClassRewardController : SOTableController<Master.CompetitionClassReward, Master.CompetitionClassRewardContainer>;

[MasterTable("competition_match_times_rewards")]
public class MasterCompetitionMatchTimesRewardController : SOTableController<Master.CompetitionMatchTimesReward, Master.CompetitionMatchTimesRewardContainer>;

/// <summary>
/// The name of the controller matters for diagnosis: the base class logs GetType().Name when it
/// resets or fails to load, so a failure here is reported under
/// MasterCompetitionRankRewardContentController.
/// </summary>
[MasterTable("competition_rank_reward_contents")]
public class MasterCompetitionRankRewardContentController
    : SOTableController<Master.CompetitionRankRewardContent, Master.CompetitionRankRewardContentContainer>;

/// <summary>
/// Load catches its own exceptions, so if the sheets can't be read, the contents table above can
/// still load, and the other way round. Code that joins the two has to expect one without the
/// other.
/// </summary>
[MasterTable("competition_rank_reward_sheets")]
public class MasterCompetitionRankRewardSheetController : SOTableController<Master.CompetitionRankRewardSheet, Master.CompetitionRankRewardSheetContainer>;

[MasterTable("competition_same_local_rewards")]
public class MasterCompetitionSameLocalRewardController : SOTableController<Master.CompetitionSameLocalReward, Master.CompetitionSameLocalRewardContainer>;

/// <summary>
/// Nothing derived from the rows is kept here, so the inherited Reset is enough. A controller that
/// gains its own cache has to override Reset and empty the cache there too, or old rows survive a
/// download.
/// </summary>
[MasterTable("competition_skill_conversions")]
public class MasterCompetitionSkillConversionController : SOTableController<Master.CompetitionSkillConversion, Master.CompetitionSkillConversionContainer>;

/// <summary>
/// Win conditions are spread over three row types: this one, MatchWinCondition and
/// OrivelleStairsGameStageWinCondition. An id is meaningful only together with the table it was
/// meant for.
/// </summary>
[MasterTable("event_match_win_conditions")]
public class MasterEventMatchWinConditionController : SOTableController<Master.EventMatchWinCondition, Master.EventMatchWinConditionContainer>;

[MasterTable("event_point_rewards")]
public class MasterEventPointRewardController : SOTableController<Master.EventPointReward, Master.EventPointRewardContainer>;

/// <summary>
/// The controller is itself enumerable: a foreach or a LINQ query on it runs over ObjectList, so
/// callers needn't fetch the list first.
/// </summary>
[MasterTable("league_matches")]
public class MasterLeagueMatchController : SOTableController<Master.LeagueMatch, Master.LeagueMatchContainer>;

/// <summary>
/// The row type must be a class with a public parameterless constructor and implement
/// IMasterRecordKey. Dropping any of these from LeagueMatchEnemyRange breaks this declaration at
/// compile time.
/// </summary>
[MasterTable("league_match_enemy_ranges")]
public class MasterLeagueMatchEnemyRangeController : SOTableController<Master.LeagueMatchEnemyRange, Master.LeagueMatchEnemyRangeContainer>;

[MasterTable("league_match_levels")]
public class MasterLeagueMatchLevelController : SOTableController<Master.LeagueMatchLevel, Master.LeagueMatchLevelContainer>;

[MasterTable("league_match_rewards")]
public class MasterLeagueMatchRewardController : SOTableController<Master.LeagueMatchReward, Master.LeagueMatchRewardContainer>;

/// <summary>
/// Reward, reward group, reward set and match set differ by one word in the names. The compiler
/// tells their row types apart, but not a wrong string in the attribute, so check that when copying
/// a declaration.
/// </summary>
[MasterTable("league_match_reward_groups")]
public class MasterLeagueMatchRewardGroupController : SOTableController<Master.LeagueMatchRewardGroup, Master.LeagueMatchRewardGroupContainer>;

[MasterTable("league_match_reward_sets")]
public class MasterLeagueMatchRewardSetController : SOTableController<Master.LeagueMatchRewardSet, Master.LeagueMatchRewardSetContainer>;

[MasterTable("league_match_sets")]
public class MasterLeagueMatchSetController : SOTableController<Master.LeagueMatchSet, Master.LeagueMatchSetContainer>;

/// <summary>
/// "Vip" is written with a single capital, and that spelling goes into the path:
/// "Master/LeagueMatchVipRateReward/leagueMatchVipRateRewardTable".
/// </summary>
[MasterTable("league_match_vip_rate_rewards")]
public class MasterLeagueMatchVipRateRewardController : SOTableController<Master.LeagueMatchVipRateReward, Master.LeagueMatchVipRateRewardContainer>;

[MasterTable("league_match_vip_top_challenges")]
public class MasterLeagueMatchVipTopChallengeController : SOTableController<Master.LeagueMatchVipTopChallenge, Master.LeagueMatchVipTopChallengeContainer>;

/// <summary>
/// Match conditions and order conditions of a top challenge are two row types with a table each. A
/// change that concerns conditions in general has to be made in both.
/// </summary>
[MasterTable("league_match_vip_top_challenge_match_conditions")]
public class MasterLeagueMatchVipTopChallengeMatchConditionController
    : SOTableController<Master.LeagueMatchVipTopChallengeMatchCondition, Master.LeagueMatchVipTopChallengeMatchConditionContainer>;

[MasterTable("league_match_vip_top_challenge_order_conditions")]
public class MasterLeagueMatchVipTopChallengeOrderConditionController
    : SOTableController<Master.LeagueMatchVipTopChallengeOrderCondition, Master.LeagueMatchVipTopChallengeOrderConditionContainer>;

/// <summary>
/// The paths come from the short name Local, giving "Master/Local/localTable".
/// </summary>
[MasterTable("locals")]
public class MasterLocalController : SOTableController<Master.Local, Master.LocalContainer>;

[MasterTable("match_grade_evaluates")]
public class MasterMatchGradeEvaluateController : SOTableController<Master.MatchGradeEvaluate, Master.MatchGradeEvaluateContainer>;

[MasterTable("match_live_comments")]
public class MasterMatchLiveCommentController : SOTableController<Master.MatchLiveComment, Master.MatchLiveCommentContainer>;

/// <summary>
/// "Atbat" counts as one word in both names: "atbats" in the attribute and
/// "matchLiveConditionAtbatTable" in the asset path. Writing the row type as AtBat would change the
/// path.
/// </summary>
[MasterTable("match_live_condition_atbats")]
public class MasterMatchLiveConditionAtbatController : SOTableController<Master.MatchLiveConditionAtbat, Master.MatchLiveConditionAtbatContainer>;

/// <summary>
/// Not part of the table above: results have their own row type, and their rows are loaded and
/// cleared separately from those of MatchLiveConditionAtbat.
/// </summary>
[MasterTable("match_live_condition_atbat_results")]
public class MasterMatchLiveConditionAtbatResultController
    : SOTableController<Master.MatchLiveConditionAtbatResult, Master.MatchLiveConditionAtbatResultContainer>;

[MasterTable("match_live_condition_ends")]
public class MasterMatchLiveConditionEndController : SOTableController<Master.MatchLiveConditionEnd, Master.MatchLiveConditionEndContainer>;

[MasterTable("match_live_condition_starts")]
public class MasterMatchLiveConditionStartController : SOTableController<Master.MatchLiveConditionStart, Master.MatchLiveConditionStartContainer>;

[MasterTable("match_live_emotions")]
public class MasterMatchLiveEmotionController : SOTableController<Master.MatchLiveEmotion, Master.MatchLiveEmotionContainer>;

/// <summary>
/// Groups are loaded independently of the emotions, so no order of loading between the two is
/// guaranteed here.
/// </summary>
[MasterTable("match_live_emotion_groups")]
public class MasterMatchLiveEmotionGroupController : SOTableController<Master.MatchLiveEmotionGroup, Master.MatchLiveEmotionGroupContainer>;

[MasterTable("match_win_conditions")]
public class MasterMatchWinConditionController : SOTableController<Master.MatchWinCondition, Master.MatchWinConditionContainer>;

/// <summary>
/// The prefix "orivelle" belongs to the row type as well, so it appears in the paths:
/// "Master/OrivelleMatchPointReward/orivelleMatchPointRewardTable".
/// </summary>
[MasterTable("orivelle_match_point_rewards")]
public class MasterOrivelleMatchPointRewardController : SOTableController<Master.OrivelleMatchPointReward, Master.OrivelleMatchPointRewardContainer>;

[MasterTable("orivelle_match_promotion_battles")]
public class MasterOrivelleMatchPromotionBattleController
    : SOTableController<Master.OrivelleMatchPromotionBattle, Master.OrivelleMatchPromotionBattleContainer>;

[MasterTable("orivelle_match_youth_rank_configs")]
public class MasterOrivelleMatchYouthRankConfigController
    : SOTableController<Master.OrivelleMatchYouthRankConfig, Master.OrivelleMatchYouthRankConfigContainer>;

[MasterTable("orivelle_stairs_chapters")]
public class MasterOrivelleStairsChapterController : SOTableController<Master.OrivelleStairsChapter, Master.OrivelleStairsChapterContainer>;

[MasterTable("orivelle_stairs_game_stages")]
public class MasterOrivelleStairsGameStageController : SOTableController<Master.OrivelleStairsGameStage, Master.OrivelleStairsGameStageContainer>;

/// <summary>
/// First-win rewards, required resources, recommendations and win conditions of a game stage are
/// tables of their own, not fields declared here. Adding another such aspect means another row
/// type, container and controller.
/// </summary>
[MasterTable("orivelle_stairs_game_stage_first_win_rewards")]
public class MasterOrivelleStairsGameStageFirstWinRewardController
    : SOTableController<Master.OrivelleStairsGameStageFirstWinReward, Master.OrivelleStairsGameStageFirstWinRewardContainer>;

[MasterTable("orivelle_stairs_game_stage_require_resources")]
public class MasterOrivelleStairsGameStageRequireResourceController
    : SOTableController<Master.OrivelleStairsGameStageRequireResource, Master.OrivelleStairsGameStageRequireResourceContainer>;

[MasterTable("orivelle_stairs_game_stage_team_grade_score_recommendations")]
public class MasterOrivelleStairsGameStageTeamGradeScoreRecommendationController
    : SOTableController<Master.OrivelleStairsGameStageTeamGradeScoreRecommendation, Master.OrivelleStairsGameStageTeamGradeScoreRecommendationContainer>;

[MasterTable("orivelle_stairs_game_stage_win_conditions")]
public class MasterOrivelleStairsGameStageWinConditionController
    : SOTableController<Master.OrivelleStairsGameStageWinCondition, Master.OrivelleStairsGameStageWinConditionContainer>;

[MasterTable("orivelle_stairs_periods")]
public class MasterOrivelleStairsPeriodController : SOTableController<Master.OrivelleStairsPeriod, Master.OrivelleStairsPeriodContainer>;

/// <summary>
/// "Series" is the same in singular and plural, so here the attribute matches the row name apart
/// from case and underscores.
/// </summary>
[MasterTable("orivelle_stairs_series")]
public class MasterOrivelleStairsSeriesController : SOTableController<Master.OrivelleStairsSeries, Master.OrivelleStairsSeriesContainer>;

[MasterTable("orivelle_stairs_story_stages")]
public class MasterOrivelleStairsStoryStageController : SOTableController<Master.OrivelleStairsStoryStage, Master.OrivelleStairsStoryStageContainer>;

[MasterTable("rankings")]
public class MasterRankingController : SOTableController<Master.Ranking, Master.RankingContainer>;

[MasterTable("ranking_drop_rewards")]
public class MasterRankingDropRewardController : SOTableController<Master.RankingDropReward, Master.RankingDropRewardContainer>;

[MasterTable("ranking_drop_reward_groups")]
public class MasterRankingDropRewardGroupController : SOTableController<Master.RankingDropRewardGroup, Master.RankingDropRewardGroupContainer>;

[MasterTable("ranking_point_rewards")]
public class MasterRankingPointRewardController : SOTableController<Master.RankingPointReward, Master.RankingPointRewardContainer>;

/// <summary>
/// Contents and sheets of rank rewards exist three times, for competitions, rankings and
/// scarecrows, with no common row type visible in the declarations. A change to the scheme has to
/// be repeated for the three pairs.
/// </summary>
[MasterTable("ranking_rank_reward_contents")]
public class MasterRankingRankRewardContentController : SOTableController<Master.RankingRankRewardContent, Master.RankingRankRewardContentContainer>;

[MasterTable("ranking_rank_reward_sheets")]
public class MasterRankingRankRewardSheetController : SOTableController<Master.RankingRankRewardSheet, Master.RankingRankRewardSheetContainer>;

[MasterTable("scarecrows")]
public class MasterScarecrowController : SOTableController<Master.Scarecrow, Master.ScarecrowContainer>;

/// <summary>
/// Competitions have a match times table too, while rankings have none in this list, so code shared
/// by the three can't count on one.
/// </summary>
[MasterTable("scarecrow_match_times_rewards")]
public class MasterScarecrowMatchTimesRewardController : SOTableController<Master.ScarecrowMatchTimesReward, Master.ScarecrowMatchTimesRewardContainer>;

[MasterTable("scarecrow_rank_reward_contents")]
public class MasterScarecrowRankRewardContentController : SOTableController<Master.ScarecrowRankRewardContent, Master.ScarecrowRankRewardContentContainer>;

[MasterTable("scarecrow_rank_reward_sheets")]
public class MasterScarecrowRankRewardSheetController : SOTableController<Master.ScarecrowRankRewardSheet, Master.ScarecrowRankRewardSheetContainer>;

[MasterTable("team_contests")]
public class MasterTeamContestController : SOTableController<Master.TeamContest, Master.TeamContestContainer>;

[MasterTable("team_contest_battles")]
public class MasterTeamContestBattleController : SOTableController<Master.TeamContestBattle, Master.TeamContestBattleContainer>;

/// <summary>
/// Battle rewards and the contest rewards below are distinct tables. Take the controller whose row
/// type fits, because the short names are easily confused.
/// </summary>
[MasterTable("team_contest_battle_rewards")]
public class MasterTeamContestBattleRewardController : SOTableController<Master.TeamContestBattleReward, Master.TeamContestBattleRewardContainer>;

[MasterTable("team_contest_rewards")]
public class MasterTeamContestRewardController : SOTableController<Master.TeamContestReward, Master.TeamContestRewardContainer>;

[MasterTable("team_contest_teams")]
public class MasterTeamContestTeamController : SOTableController<Master.TeamContestTeam, Master.TeamContestTeamContainer>;
