/*
 * Checks the sums, prices, rounding and treasure boxes of the card game on plain values, without a
 * running game.
 */
using Quorvin.Model.Master;
using Quorvin.SuccessCardGame;

namespace Quorvin.StoryTraining;

public sealed class CardScoreTests
{
    [Fact]
    public void Points_compare_by_their_sum_but_pay_kind_by_kind()
    {
        SuccessCardScore one = new(10, 0, 0), other = new(0, 6, 5);
        Assert.True(one < other && !(one > other));
        // Both sums are 9, so neither comes first.
        Assert.False(new SuccessCardScore(3, 3, 3) < new SuccessCardScore(9, 0, 0) || new SuccessCardScore(3, 3, 3) > new SuccessCardScore(9, 0, 0));
        // 15 points in all don't pay a price of 6 of the first kind.
        Assert.False(new SuccessCardScore(5, 5, 5).IsEnoughOf(new(6, 0, 0)));
        Assert.False(new SuccessCardScore(-1, 0, 0).Exists() || new SuccessCardScore(-1, 0, 0).Empty);
    }

    [Fact]
    public void Parts_of_points_are_rounded_down()
    {
        // Down means away from zero below it: -2.5 becomes -3, and 1.5 becomes 1.
        Assert.Equal(new(-3, 0, 1), new SuccessCardScore(-5, 0, 3) * 0.5f);
        Assert.Equal(new(4, 0, 7), new SuccessBondsEvidence(3, 0, 5) * 1.5f);
    }

    [Fact]
    public void Boxes_are_known_by_their_rewards()
    {
        EpisodeReward Of(int id, int rank) => new() { id = id, treasureRank = rank };
        // Rank 0 and null add no box.
        var boxes = new SuccessTreasureBox(Of(1, 1), Of(2, 0), null) + new SuccessTreasureBox(Of(3, 3));
        Assert.Equal((1, 0, 1), (boxes.Bronze, boxes.Silver, boxes.Gold));
        Assert.Equal([1, 3], boxes.RewardIds);
        Assert.False((new SuccessTreasureBox() + new SuccessTreasureBox()).Exists());
    }
}
