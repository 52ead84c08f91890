/*
 * Gathers what an ending yields: three separate reward lists, the grade score and the shop points
 * gained.
 */
namespace Quorvin.Model;

public class AdventureEndingResultInfo
{
    public List<AdventureItemInfo> clearRewards = [];
    public List<AdventureItemInfo> endingRewards = [];
    public List<AdventureItemInfo> takeOutRewards = [];
    public int gradeScore;
    public int gainedShopPoint;
}
