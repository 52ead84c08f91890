/*
 * Goes through the situations of a match and requires that the announcer has something to say. A
 * situation first yields condition ids from one of the condition tables, and these together with a
 * type select the lines from the comment table. Speaks does that last step for the tests of
 * completeness, while the last two tests look at which lines are selected and what they say.
 */
using Quorvin.Model.Master;

namespace Quorvin.Model;

/// With the real tables: the announcer has a line for everything that can happen.
public class AnnouncerTests
{
    /// <summary>
    /// xUnit creates an instance for each test case, so the school is opened before every one.
    /// </summary>
    public AnnouncerTests() => School.Open();

    /// <summary>
    /// Tries 9 * 3 * 4 * 4 = 432 situations, and each condition found must have a line of its own.
    /// </summary>
    [Fact]
    public void Every_at_bat_is_announced()
    {
        foreach (int inning in Enumerable.Range(1, 9))
            foreach (int outs in new[] { 0, 1, 2 })
                foreach (int runners in new[] { 0, 1, 2, 3 })
                    foreach (int lead in new[] { 0, 1, 5, 30 })
                    {
                        var conditions = Manager.Master.MatchLiveConditionAtbat.SelectConditionIds(inning, outs, runners, lead).ToList();
                        Assert.True(conditions.Count >= 2, "The outs and the runners each have a line");
                        foreach (int condition in conditions) Speaks(MasterMatchLiveCommentController.ConditionTypeAtbat, condition);
                    }
    }

    /// <summary>
    /// The sign of the lead fits the result: above zero for a win, below for a loss, zero for a
    /// draw.
    /// </summary>
    [Theory]
    [InlineData(MasterMatchLiveConditionEndController.Result.Win, 1)]
    [InlineData(MasterMatchLiveConditionEndController.Result.Win, 4)]
    [InlineData(MasterMatchLiveConditionEndController.Result.Lose, -2)]
    [InlineData(MasterMatchLiveConditionEndController.Result.Draw, 0)]
    public void Every_end_is_announced(MasterMatchLiveConditionEndController.Result result, int lead) =>
        Speaks(MasterMatchLiveCommentController.ConditionTypeEnd, Manager.Master.MatchLiveConditionEnd.SelectConditionId((int)result, lead));

    [Fact]
    public void Every_result_is_announced_from_both_sides()
    {
        foreach (int side in new[] { 0, 1 })
        {
            for (int result = 1; result <= 17; result++)
                Speaks(MasterMatchLiveCommentController.ConditionTypeAtbatResult, Manager.Master.MatchLiveConditionAtbatResult.SelectConditionId(side, result));
            // These types have no condition table in between: the side itself is the condition.
            foreach (string special in new[]
            {
                MasterMatchLiveCommentController.ConditionTypeOrderResult, MasterMatchLiveCommentController.ConditionTypeScoringOut,
                MasterMatchLiveCommentController.ConditionTypeScoringWalk, MasterMatchLiveCommentController.ConditionTypeScoringHit,
                MasterMatchLiveCommentController.ConditionTypeWalkOff, MasterMatchLiveCommentController.ConditionTypeIntentionalWalk,
            }) Speaks(special, side);
        }
        // A result without a row gives -1 and doesn't throw.
        Assert.Equal(-1, Manager.Master.MatchLiveConditionAtbatResult.SelectConditionId(1, 999));
    }

    /// The next batter appears before the line has been read, so "Strikeout!" would seem to be about her.
    [Theory]
    [InlineData("Japanese")]
    [InlineData("English")]
    public void Strikeouts_and_walks_are_told_with_the_name_of_the_batter(string language)
    {
        // The numbers are those of the result table, which the test above goes through from 1 to
        // 17.
        const int Walk = 5, Strikeout = 7;
        // Must come before the lines are selected, since they are checked in this language.
        // Assert.All accepts an empty list, so that there are lines at all is left to the test of
        // every result.
        Localize.I.SetLanguage(language);
        foreach (int result in new[] { Walk, Strikeout })
            foreach (int side in new[] { 0, 1 })
                Assert.All(Manager.Master.MatchLiveComment.SelectCommentList(MasterMatchLiveCommentController.ConditionTypeAtbatResult,
                    Manager.Master.MatchLiveConditionAtbatResult.SelectConditionId(side, result)), line => Assert.Contains("@batter_last_name", line.comment));
    }

    /// A rolling ball isn't caught.
    [Fact]
    public void An_out_is_told_as_it_was()
    {
        int own = Manager.Master.MatchLiveConditionAtbatResult.SelectConditionId(1, 6);
        // The empty string selects the lines that fit any ball; the other two lists contain these
        // and their own.
        List<string> ground = Outs("ground"), air = Outs("air"), any = Outs("");
        // With any {a}, ground {a, b} and air {a, c}, the common part is {a}. A line about a
        // caught ball among the ground lines would stand in the way only if it were in both lists.
        // Sorting makes the order in the table irrelevant.
        Assert.Equal(any.Order(), ground.Intersect(air).Order());
        // If the kind of ball were ignored, all three lists would be equal and the check above
        // would pass, so each kind must add lines.
        Assert.True(ground.Count > any.Count && air.Count > any.Count);

        List<string> Outs(string ball) =>
            [.. Manager.Master.MatchLiveComment.SelectCommentList(MasterMatchLiveCommentController.ConditionTypeAtbatResult, own, ball)
                .Select(line => line.comment)];
    }

    /// <summary>
    /// Fails if no line exists for this type and condition, which would leave the announcer silent.
    /// </summary>
    static void Speaks(string type, int condition) => Assert.NotEmpty(Manager.Master.MatchLiveComment.SelectCommentList(type, condition));
}
