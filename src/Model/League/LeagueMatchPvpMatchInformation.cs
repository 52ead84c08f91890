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
    public bool isAgain; // the match before was drawn and decided nothing
    public int[] lastScore = []; // when the set was tried before, the player's first
}
