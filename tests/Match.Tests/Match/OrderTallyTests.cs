using Quorvin.Match.Data;
using Quorvin.Match.Data.Constants;
using static Quorvin.Match.Data.TacticGroup;
using Aim = Quorvin.Match.Game.NeoUi.Aim;

namespace Quorvin.Match;

public sealed class OrderTallyTests
{
    readonly Scorebook book = new();
    readonly OrderTally tally = new();

    /// <param name="before">Who is on base, and at bat is 0.</param>
    /// <param name="plays">Of each its result, who is on base afterwards, and how many runs and outs it has brought. Who bats after 0 only matters where she has a number, too.</param>
    /// <param name="news">After each play what is said of the order.</param>
    [Theory]
    [InlineData(DoublePlayDepth, "KeepLead", 1, "1--", "defencedOut 1-- 0 1, strikeout 1-- 0 2", true, 0, "- OutlookKeepLeadKept")]
    [InlineData(DoublePlayDepth, "KeepLead", 1, "1--", "fourball 01- 0 0, hit 2-- 1 0, strikeout --- 0 3", false, 0, "- OutlookStayLevelLost -")]
    [InlineData(Overpower, "KeepLead", 1, "1--", "fourball 01- 0 0, strikeout 01- 0 1, doublePlay --- 0 3", true, 0, "FieldMishapWild - OutlookKeepLeadKept")]       // the lead has held all the same
    [InlineData(HitAndRun, "Own", 1, "12-", "defencedOut -12 0 1, hit -3- 1 0", true, 1, "- OutlookOwnKept")]
    [InlineData(HitAndRun, "Own", 1, "12-", "defencedOut -12 0 1, strikeout -12 0 2", false, 0, "- OutlookOwnMissed")]
    [InlineData(HitAndRun, "OwnBig", 2, "1--", "defencedOut -1- 0 1, hit 3-- 1 0, strikeout --- 0 2", false, 0, "- - OutlookOwnBigMissed")]
    [InlineData(SwingForContact, "CatchUp", 1, "1--", "strikeout 1-- 0 3", false, 0, "OutlookCatchUpMissed")]
    [InlineData(HitAndRun, "Own", 1, "1--", "strikeout 1-- 0 1, homerun --- 1 0", true, 1, "FieldMishapMissed OutlookOwnKept")]
    [InlineData(SwingForContact, "Own", 1, "123", "fourball 012 1 0", true, 1, "OutlookOwnKept")]
    [InlineData(SwingForContact, "CatchUp", 1, "12-", "twoBaseHit -0- 2 0", true, 2, "OutlookLeadKept")]
    [InlineData(PickOffThrow, "Rival", 1, "1--", "caughtLeaning --- 0 1, homerun --- 1 0", false, 0, "- OutlookRivalLost")]
    [InlineData(PickOffThrow, "Rival", 1, "1--", "strikeout 1-- 0 1, strikeout 1-- 0 2", true, 0, "- OutlookRivalKept")]
    [InlineData(Steal, "Own", 1, "1--", "baseStealSucceed -1- 0 0, hit 0-- 1 0", true, 1, "- OutlookOwnKept")]
    [InlineData(TakePitches, "OwnBig", 2, "---", "fourball 0-- 0 0, hit 50- 0 0 5, hit 65- 1 0 6, strikeout 65- 0 3 7", false, 0, "- - - OutlookOwnBigMissed")]
    [InlineData(TakePitches, "OwnBig", 2, "---", "fourball 0-- 0 0, forceOutFirstRunner 5-- 0 1 5, homerun --- 2 0 6, strikeout --- 0 2 7", true, 2, "- - OutlookOwnBigKept -")]
    [InlineData(Rally, "KeepLead", 1, "---", "strikeout --- 0 1, homerun --- 1 0 5", false, 0, "- OutlookStayLevelLost")]        // as for an order that is given now
    [InlineData(SwingForContact, "Lead", 1, "---", "fourball 0-- 0 0, fourball 50- 0 0 5, sacrificeBunt 5-- 1 1 6", true, 1, "- - OutlookLeadKept")]
    [InlineData(SwingForContact, "Own", 1, "---", "fourball 0-- 0 0, strikeout 0-- 0 3 5", false, 0, "- OutlookOwnMissed")]     // on base, but the inning stays without a run
    public void What_has_come_of_an_order(int group, string aim, int runs, string before, string plays, bool hasWorked, int brought, string news)
    {
        bool isOwn = group is HitAndRun or SwingForContact or TakePitches or Steal;
        var start = Play($"hit {before} 0 0");
        var call = Order(group, new($"MatchOutlook{aim}", runs, IsKeptAway: !isOwn), start);
        Assert.Equal(news.Split(' ').Select(key => key == "-" ? null : Localize.I.Get($"Match{key}")), plays.Split(", ").Select(play =>
        {
            tally.See(Play(play));
            return tally.News?.Words;
        }));
        Assert.Equal((hasWorked, brought), (call.HasWorked, tally.Runs));

        AtBatSnapShot Play(string words)
        {
            string[] parts = words.Split(' ');
            int result = (int)typeof(LiveResult).GetField(parts[0])!.GetValue(LuaHelper.Constant.LiveResult)!;
            var (scored, outs) = (int.Parse(parts[2]), int.Parse(parts[3]));
            int batter = parts.Length > 4 ? int.Parse(parts[4]) : 0;
            return isOwn ? book.OwnPlay(result, Scorebook.Rival + (ulong)batter, scored, outs, parts[1]) : book.RivalPlay(result, batter, parts[1], scored, outs);
        }
    }

    [Fact]
    public void Runs_that_two_orders_have_brought_count_once()
    {
        var start = book.OwnPlay(LuaHelper.Constant.LiveResult.hit, Scorebook.Rival, bases: "1--");
        Assert.Equal("", tally.Words);
        foreach (int group in new[] { SwingForContact, RunHard }) Order(group, new("MatchOutlookOwn", 1), start);
        tally.See(book.OwnPlay(LuaHelper.Constant.LiveResult.homerun, Scorebook.Rival, runs: 2));
        Assert.Equal(Localize.I.Format("MatchResultOrdersRuns", 2, 2, 2), tally.Words);
        Assert.Equal(new[] { "MatchOutlookOwnShared", "MatchOutlookOwnRuns" }.Select(key => Localize.I.Format(key, 2)), tally.Calls.Select(call => call.Outcome));
    }

    /// Also where the later one was for her who brought them in.
    [Fact]
    public void A_later_order_takes_no_run_from_an_earlier_one()
    {
        Aim two = new("MatchOutlookOwnBig", 2);
        var look = Order(TakePitches, two, book.OwnPlay(LuaHelper.Constant.LiveResult.strikeout, Scorebook.Rival, bases: "---"));
        tally.See(book.OwnPlay(LuaHelper.Constant.LiveResult.fourball, Scorebook.Rival, bases: "-0-"));
        var swing = Order(SwingForContact, two, book.OwnPlay(LuaHelper.Constant.LiveResult.strikeout, Scorebook.Rival + 1));
        tally.See(book.OwnPlay(LuaHelper.Constant.LiveResult.homerun, Scorebook.Rival + 1, runs: 2));
        Assert.Equal((true, true, 2), (look.HasWorked, swing.HasWorked, tally.Runs));
    }

    OrderCall Order(int group, Aim aim, IUsableAtBat now)
    {
        OrderCall call = new(new() { groupId = group, title = "" }, now, new(aim, 40, 50));
        tally.Add(call);
        return call;
    }
}
