/*
 * Gives each school rank its stamina limit and its points.
 */
namespace Quorvin.Model.Master;

[MasterTable("act_growth_curves")]
public class ActGrowthCurve : MasterRecord
{
    public int youthRank;
    public int actMax;
    public int youthPoint;
}
