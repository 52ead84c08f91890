/*
 * Checks which feats a finished match earns from its score and from having been behind, and that
 * the goals in the game data cover the titles that have no pair.
 */
using Quorvin.Model.Master;
using static Quorvin.LocalServer.MissionType;

namespace Quorvin.LocalServer;

/// How the school earns its titles.
public sealed class EpithetTests
{
    /// <summary>
    /// Feats are compared in order and don't depend on winning: 0:0 is still a Shutout, and 10:11
    /// still counts as TenRuns.
    /// </summary>
    [Theory]
    [InlineData(3, 2, false, WinByOne)]
    [InlineData(4, 2, true, ComebackWin)]
    [InlineData(1, 0, false, WinByOne, Shutout)]
    [InlineData(0, 0, false, Shutout)]
    [InlineData(10, 11, false, TenRuns)]
    [InlineData(2, 3, true)]
    public void A_match_is_remembered_for_how_it_went(int runs, int allowed, bool wasBehind, params MissionType[] feats) =>
        Assert.Equal(feats, new MatchOutcome(runs, allowed, wasBehind, []).Feats);

    [Fact]
    public void Every_title_can_be_earned()
    {
        const int First = 1;
        int[] rewards = [1004];
        var content = new GameContent(GameServer.FindAssets(), "ja");
        var goals = content.Table<EpithetGoal>();
        Assert.DoesNotContain(Unknown, goals.Select(goal => goal.Counter));
        // Both id sequences must also agree in order, so a goal that is missing, repeated or out
        // of place fails.
        Assert.Equal(content.Table<Epithet>().Where(title => title.Pair == null).Select(title => title.id)
            .Except([First, .. rewards]), goals.Select(goal => goal.id));
    }
}
