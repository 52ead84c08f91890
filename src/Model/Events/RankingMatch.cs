/*
 * Describes a ranking match: the opponent's school and the conditions of play. RankingMatches
 * holds a list of these, RankingMatchStart a single one.
 */
namespace Quorvin.Model;

public class RankingMatch
{
    public int slot;
    public ulong opponentUserId;
    public int captainMasterId;
    public string schoolName = "";
    public int schoolSuffix;
    public int youthRank;
    public bool batFirst; // the player's team bats first
    public int stadiumId;
    public int weather;
    public int opponentRankingScoreBonus;
    public MatchDetailOrder? order;
}
