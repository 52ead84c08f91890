namespace Quorvin.Model;

/// The league data after a match.
public class LeagueMatchResult
{
    public int vipRate;
    public int leagueMatchLevelId;
    public int continuousClearSetBonusRate;
    public bool isVipTopChallengeCleared;
}
