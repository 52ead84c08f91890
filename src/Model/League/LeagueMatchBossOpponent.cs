namespace Quorvin.Model;

public class LeagueMatchBossOpponent
{
    public bool batFirst; // the player's team bats first
    public int stadiumId;
    public int weather;
    public string schoolName = "";
    public int schoolSuffix;
    public MatchDetailOrder? order;
    public string bossWord = "";
    public bool isDrawn; // the last match against her: it is played again
    public int[] won = []; // its score if she has won it, hers first
    public string userHint = "";
}
