/*
 * Groups the league match constants; level and vipTopMedal start as default objects, not null.
 */
namespace Quorvin.Model.Constants;

public class LeagueMatch
{
    public LeagueLevel level = new();
    public int medalId;
    public int youthRankLimit;
    public VipTopMedal vipTopMedal = new();
}
