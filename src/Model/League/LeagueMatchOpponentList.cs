/*
 * Holds a league's opponents, its boss and the results so far, which are appended in the order of
 * play.
 */
namespace Quorvin.Model;

public class LeagueMatchOpponentList
{
    public List<LeagueMatchPvpMatchInformation> opponents = [];
    public List<LeagueMatchResultSet>? results; // of the matches so far
    public LeagueMatchBossMatchInformation? boss;
    public int leagueMatchVipTopChallengeId; // 0 for none

    public int AmountOfOpponents => opponents.Count;
    public Master.LeagueMatchVipTopChallenge? LeagueMatchVipTopChallenge => Manager.Master.LeagueMatchVipTopChallenge.Get(leagueMatchVipTopChallengeId);

    /// <summary>
    /// Null stands for no result: a negative index, no list yet, or an index past the end, such as
    /// 2 after two matches.
    /// </summary>
    public LeagueMatchResultSet? GetResultByIndex(int index) => index < 0 ? null : results?.ElementAtOrDefault(index);

    /// <summary>
    /// Creates the list for the first result. The new one gets the former count as its index.
    /// </summary>
    public void IncrementResult(int friendlyScore, int opponentScore) =>
        (results ??= []).Add(new() { friendlyScore = friendlyScore, opponentScore = opponentScore });
}
