/*
 * Maps a row of orivelle_stairs_point_rewards and looks up a chapter's highest required total.
 */
namespace Quorvin.Model.Master;

[MasterTable("orivelle_stairs_point_rewards")]
public class OrivelleStairsPointReward : MasterRecord
{
    public string title = "";
    public int chapterId;
    public int requireTotalPoint;
    public int giftableId;
    public string giftableType = "";
    public int quantity;
    public bool isBonus;
}

public class MasterOrivelleStairsPointRewardController : Table<OrivelleStairsPointReward>
{
    RowIndex<int, OrivelleStairsPointReward> Chapters => field ??= new(this, row => row.chapterId);

    /// <summary>
    /// DefaultIfEmpty supplies a 0, because Max would throw for a chapter without rewards; totals
    /// of 100, 300 and 200 give 300.
    /// </summary>
    public int GetMaxRewardPoint(int chapterId) => Chapters.All(chapterId).Select(reward => reward.requireTotalPoint).DefaultIfEmpty().Max();
}
