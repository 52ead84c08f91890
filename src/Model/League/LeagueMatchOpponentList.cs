namespace Quorvin.Model;

public class LeagueMatchOpponentList
{
    public List<LeagueMatchPvpMatchInformation> opponents = [];
    public List<LeagueMatchResultSet>? results; // of the matches played so far
    public LeagueMatchBossMatchInformation? boss;
    public int leagueMatchVipTopChallengeId; // 0 for none

    public int AmountOfOpponents => opponents.Count;
    public Master.LeagueMatchVipTopChallenge? LeagueMatchVipTopChallenge => Manager.Master.LeagueMatchVipTopChallenge.Get(leagueMatchVipTopChallengeId);

    /// After the last match it stays there.
    public int GetNextMatchIndex() => Math.Clamp(results?.Count ?? 0, 0, Math.Max(0, opponents.Count - 1));

    public LeagueMatchResultSet? GetResultByIndex(int index) => index < 0 ? null : results?.ElementAtOrDefault(index);

    public void IncrementResult(int friendlyScore, int opponentScore) =>
        (results ??= []).Add(new() { friendlyScore = friendlyScore, opponentScore = opponentScore });
}
