/*
 * Keeps the score of one match and compares the two sides for the outcome; equal scores, including
 * the initial 0:0, are a draw.
 */
using Quorvin.Match;

namespace Quorvin.Model;

public class LeagueMatchResultSet
{
    public int friendlyScore;
    public int opponentScore;

    public MatchCommon.PlayType GetWinOrLose() =>
        friendlyScore > opponentScore ? MatchCommon.PlayType.Win
        : friendlyScore < opponentScore ? MatchCommon.PlayType.Lose
        : MatchCommon.PlayType.Draw;
}
