using Quorvin.Model.Master;

namespace Quorvin.Model;

/// Over the real tables: the announcer has something to say about whatever happens.
public class AnnouncerTests
{
    public AnnouncerTests() => School.Open();

    [Fact]
    public void Every_at_bat_is_announced()
    {
        foreach (int inning in Enumerable.Range(1, 9))
            foreach (int outs in new[] { 0, 1, 2 })
                foreach (int runners in new[] { 0, 1, 2, 3 })
                    foreach (int lead in new[] { 0, 1, 5, 30 })
                        Speaks(MasterMatchLiveCommentController.ConditionTypeAtbat,
                            Manager.Master.MatchLiveConditionAtbat.SelectConditionId(inning, outs, runners, lead));
    }

    [Theory]
    [InlineData(MasterMatchLiveConditionEndController.Result.Win, 1)]
    [InlineData(MasterMatchLiveConditionEndController.Result.Win, 4)]
    [InlineData(MasterMatchLiveConditionEndController.Result.Lose, -2)]
    [InlineData(MasterMatchLiveConditionEndController.Result.Draw, 0)]
    public void Every_end_is_announced(MasterMatchLiveConditionEndController.Result result, int lead) =>
        Speaks(MasterMatchLiveCommentController.ConditionTypeEnd, Manager.Master.MatchLiveConditionEnd.SelectConditionId((int)result, lead));

    [Fact]
    public void The_announcer_varies_her_lines_and_may_have_none()
    {
        int start = Manager.Master.MatchLiveConditionStart.SelectConditionId(0);
        var lines = Manager.Master.MatchLiveComment.SelectCommentList(MasterMatchLiveCommentController.ConditionTypeStart, start);
        var said = Enumerable.Range(0, 100)
            .Select(_ => Manager.Master.MatchLiveComment.SelectCommentRandom(MasterMatchLiveCommentController.ConditionTypeStart, start));
        Assert.Equal(lines.Order(), said.Distinct().Order());
        Assert.Equal("", Manager.Master.MatchLiveComment.SelectCommentRandom("01", start));
        Assert.Equal(-1, Manager.Master.MatchLiveConditionAtbatResult.SelectConditionId(1, 999));
    }

    static void Speaks(string type, int condition) => Assert.NotEmpty(Manager.Master.MatchLiveComment.SelectCommentList(type, condition));
}
