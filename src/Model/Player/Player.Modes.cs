/*
 * Adds the controllers for league matches, competitions, contests, rankings and adventures to
 * Player. Player.Clear increases Generation before it empties them. Code that fills one of them
 * after a request can compare the value from before the request with the current one, and so keep
 * a late answer from reaching the next player's data.
 */
using Quorvin.Model;

namespace Quorvin.Manager;

public static partial class Player
{
    public static readonly LeagueMatchStatusController LeagueMatchStatusController = Holding(new LeagueMatchStatusController());
    public static readonly LeagueMatchOpponentListController LeagueMatchOpponentListController = Holding(new LeagueMatchOpponentListController());
    public static readonly PlayerCompetitionController Competition = Holding(new PlayerCompetitionController());
    public static readonly PlayerCompetitionPitcherStatusController CompetitionPitcherStatus = Holding(new PlayerCompetitionPitcherStatusController());
    public static readonly TeamContestController TeamContest = Holding(new TeamContestController());
    public static readonly PlayerUserRankingController UserRanking = Holding(new PlayerUserRankingController());
    public static readonly RankingRecordController RankingRecord = Holding(new RankingRecordController());
    /// <summary>
    /// The scarecrow data is spread over three controllers, and each needs its own registration to
    /// be cleared.
    /// </summary>
    public static readonly PlayerScarecrowController Scarecrow = Holding(new PlayerScarecrowController());
    public static readonly PlayerScarecrowDetailController ScarecrowDetail = Holding(new PlayerScarecrowDetailController());
    public static readonly PlayerScarecrowRankingController ScarecrowRanking = Holding(new PlayerScarecrowRankingController());
    public static readonly PlayerAdventureController Adventure = Holding(new PlayerAdventureController());
}
