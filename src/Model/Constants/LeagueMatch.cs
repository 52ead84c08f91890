/*
 * Holds the league match settings and checks the player's rank against them.
 */
namespace Quorvin.Model.Constants;

public class LeagueMatch
{
    public LeagueLevel level = new();
    public int medalId;
    public int youthRankLimit;
    public VipTopMedal vipTopMedal = new();

    /// <summary>
    /// False while no user is loaded, as the pattern fails on null; a rank equal to the limit is
    /// enough.
    /// </summary>
    public bool YouthRankIsEnough => Player.User is { Data.user.youthRank: var rank } && rank >= youthRankLimit;
}
