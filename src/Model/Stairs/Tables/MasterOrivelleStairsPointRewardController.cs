/*
 * Finds the highest total that a chapter's rewards require, through an index by chapterId; a
 * chapter without rewards gives 0.
 */
using Quorvin.Model.Master;

namespace Quorvin.Model;

public class MasterOrivelleStairsPointRewardController : Table<OrivelleStairsPointReward>
{
    RowIndex<int, OrivelleStairsPointReward> Chapters => field ??= new(this, row => row.chapterId);

    public int GetMaxRewardPoint(int chapterId) => Chapters.All(chapterId).Select(reward => reward.requireTotalPoint).DefaultIfEmpty().Max();
}
