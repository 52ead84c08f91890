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
    public bool isAgain; // the last match against her wasn't won
    public string userHint = "";
}
