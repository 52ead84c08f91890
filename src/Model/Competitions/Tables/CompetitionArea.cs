/*
 * Describes an area by its title and a national ranking number.
 */
namespace Quorvin.Model.Master;

[MasterTable("competition_areas")]
public class CompetitionArea : MasterRecord
{
    public string title = "";
    public int nationalRankingUserNum;
}
