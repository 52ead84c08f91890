/*
 * Checks the small rules in the records of chapters, stages, stories and skipped matches. Most
 * tests fill a record by hand and read a derived property. Only the youth points also depend on
 * the rank table and the user, so that test opens the school and sets both before it reads the
 * gain.
 */
using Quorvin.Model.OrivelleStairs;

namespace Quorvin.Model;

public class StairRecordTests
{
    /// <summary>
    /// The flag is a set of bits. With state 0 the highest bit decides, so 5 (4 + 1) is completed
    /// without the 2. With state 1 nothing is shown, even if all three bits are set.
    /// </summary>
    [Theory]
    [InlineData(1, 7, "")]
    [InlineData(0, 1, "new")]
    [InlineData(0, 3, "cleared")]
    [InlineData(0, 5, "completed")]
    public void A_chapter_shows_its_highest_mark(int state, int flag, string mark)
    {
        var chapter = new Chapter { state = state, flag = (ChapterFlag)flag };
        Assert.Equal(mark, (chapter.IsNew ? "new" : "") + (chapter.IsCleared ? "cleared" : "") + (chapter.IsCompleted ? "completed" : ""));
    }

    /// <summary>
    /// An empty text means no demand, and a chapter name counts only together with a stage.
    /// </summary>
    [Theory]
    [InlineData("", "", "", UnlockCondition.UnlockConditionType.None)]
    [InlineData("1", "", "5", UnlockCondition.UnlockConditionType.OnlyYouthRank)]
    [InlineData("1", "2", "", UnlockCondition.UnlockConditionType.OnlyChapterStage)]
    [InlineData("1", "2", "5", UnlockCondition.UnlockConditionType.YouthRankAndChapterStage)]
    public void What_opens_a_chapter(string chapter, string stage, string rank, UnlockCondition.UnlockConditionType type) =>
        Assert.Equal(type, new UnlockCondition { chapterName = chapter, stageName = stage, youthRank = rank }.ConditionType);

    [Fact]
    public void Stories_read_in_one_go_add_up()
    {
        // Rewards of the same type and id are added, 2 + 3 = 5, and others are appended. The merge
        // changes the first stage itself.
        var first = new StairStoryStage { rewards = [new() { giftableType = "Item", giftableId = 5, quantity = 2 }] };
        first.MergeStageForScan(
            new() { rewards = [new() { giftableType = "Item", giftableId = 5, quantity = 3 }, new() { giftableType = "Item", giftableId = 6, quantity = 1 }] });
        Assert.Equal([(5, 5), (6, 1)], first.rewards.Select(reward => (reward.giftableId, reward.quantity)));
    }

    [Fact]
    public void Youth_points_end_with_the_last_rank()
    {
        School.Open();
        using var ranks = School.With(Manager.Master.ActGrowthCurve, new() { id = 1, youthRank = 1, youthPoint = 10 },
            new() { id = 2, youthRank = 2, youthPoint = 90 }, new() { id = 3, youthRank = 3, youthPoint = 500 });
        var user = Player.User.Data!.user!;
        (user.youthRank, user.youthPoint) = (2, 70);
        // A hundred of score gives one point, rounded down: 1299 gives 12. 9999 would give 99, but
        // only 90 - 70 = 20 are missing to the last rank.
        Assert.Equal((12, 20), (new Stage { enemyScore = 1299 }.GainYouthPoint, new Stage { enemyScore = 9999 }.GainYouthPoint));
    }

    [Fact]
    public void Skipped_matches_add_up()
    {
        MatchSkipResult.SkipDropReward Match(int number, params int[] ids) =>
            new() { matchNumber = number, rewards = [.. ids.Select(id => new MatchReward { giftableType = "Item::Medal", giftableId = id, quantity = 5 })] };
        var result = new MatchSkipResult { dropRewards = [Match(2, 7), Match(1, 7, 8)] };
        // Item 7 dropped in both matches, 5 + 5. The row with id 3 is there even at quantity 0,
        // though no match dropped it.
        Assert.Equal([(7, 10), (8, 5), (3, 0)], result.TotalRewards.Select(reward => (reward.giftableId, reward.quantity)));
        Assert.Equal([1, 2], result.DropRewards.Select(match => match.matchNumber));
    }
}
