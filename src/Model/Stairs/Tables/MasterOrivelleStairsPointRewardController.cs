using Quorvin.Model.Master;

namespace Quorvin.Model;

[MasterTable("orivelle_stairs_point_rewards")]
public class MasterOrivelleStairsPointRewardController : SOTableController<OrivelleStairsPointReward, OrivelleStairsPointRewardContainer>
{
    RowIndex<int, OrivelleStairsPointReward> Chapters => field ??= new(this, row => row.chapterId);

    public int GetMaxRewardPoint(int chapterId) => Chapters.All(chapterId).Select(reward => reward.requireTotalPoint).DefaultIfEmpty().Max();
}
