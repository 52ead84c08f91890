/*
 * Describes one opponent of a league match, with team and conditions.
 */
namespace Quorvin.Model;

public class LeagueMatchOpponent
{
    /// <summary>
    /// GameJson writes it as a string where a double would round it, as with 9007199254740993.
    /// </summary>
    public ulong opponentUserId;
    public bool batFirst; // the player's team bats first
    public int stadiumId;
    public int captainMasterId;
    public int weather;
    public int youthRank;
    public string schoolName = "";
    public int schoolSuffix;
    public MatchDetailOrder? order;
    public int epithetId;
}
