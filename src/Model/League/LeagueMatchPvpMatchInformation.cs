namespace Quorvin.Model;

public class LeagueMatchPvpMatchInformation
{
    public ulong opponentUserId;
    public int captainMasterId;
    public Uniform? uniform;
    public int youthRank;
    public string schoolName = "";
    public int schoolSuffix;
    public int teamGradeScore;
    public int epithetId;
    public bool isAgain; // the match is repeated after a draw
    public int[] lastScore = []; // from the previous attempt at this set, the player's runs first
}
