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
    /// <param name="news">What is said after the play that decides, and which one that is.</param>
    /// <param name="outcome">What stands in the list at the end.</param>
    [Theory]
    [InlineData(DoublePlayDepth, "KeepLead", 1, "1--", "defencedOut 1-- 0 1, strikeout 1-- 0 2", true, "0 CallGotHer", "OutlookKeepLeadKept")]
    [InlineData(Corners, "KeepLead", 1, "1--", "strikeout 1-- 0 1, twoBaseHit -2- 1 0 5, strikeout -2- 0 2 6", true, "0 CallGotHer", "CallGotHer")]      // another batter has tied it
    [InlineData(Overpower, "KeepLead", 1, "1--", "fourball 01- 0 0, doublePlay --0 0 2, strikeout --- 0 1", false, "0 FieldMishapWild", "FieldMishapWild CallHeldLater")]
    [InlineData(Corners, "Rival", 1, "--3", "hit 0-- 1 0", false, "0 OutlookRivalLost", "OutlookRivalLost")]
    [InlineData(HitAndRun, "Own", 1, "12-", "defencedOut -12 0 1, hit -3- 1 0", true, "0 CallMovedUp", "CallHelpedToScore")]
    [InlineData(HitAndRun, "Own", 1, "1--", "strikeout 1-- 0 1, homerun --- 1 0", false, "0 FieldMishapMissed", "FieldMishapMissed CallScoredLater")]
    [InlineData(SwingForContact, "CatchUp", 1, "12-", "strikeout 12- 0 1, twoBaseHit -2- 1 0, hit --3 1 0", false, "0 CallOut", "CallOut CallLedLater")]
    [InlineData(SwingForContact, "Own", 1, "123", "fourball 012 1 0", true, "0 OutlookOwnKept", "OutlookOwnKept")]
    [InlineData(SwingForContact, "CatchUp", 1, "12-", "twoBaseHit -0- 2 0", true, "0 OutlookLeadKept", "OutlookLeadKept")]
    [InlineData(SwingForContact, "Own", 1, "---", "fourball 0-- 0 0, strikeout 0-- 0 3 5", true, "0 CallOnBase", "CallOnBase")]
    [InlineData(Steal, "Own", 1, "1--", "baseStealSucceed -1- 0 0, hit 0-- 1 0", true, null, "CallHelpedToScore")]     // its own scene tells it
    [InlineData(Steal, "Own", 1, "1--", "baseStealFailed --- 0 1, homerun --- 1 0", false, "0 FieldMishapRead", "FieldMishapRead CallScoredLater")]      // nobody owes her the run
    [InlineData(PickOffThrow, "Rival", 1, "1--", "caughtLeaning --- 0 1, homerun --- 1 0", true, "0 CallCaughtRunner", "CallCaughtRunner")]
    [InlineData(IntentionalWalk, "Rival", 1, "-2-", "fourball 02- 0 0, strikeout 02- 0 1 5", true, "1 CallGotHer", "CallGotHer")]     // it was about the next one
    public void What_has_come_of_an_order(int group, string aim, int runs, string before, string plays, bool hasWorked, string? news, string outcome)
    {
        bool isOwn = group is HitAndRun or SwingForContact or Steal;
        var call = Order(group, new($"MatchOutlook{aim}", runs, IsKeptAway: !isOwn), Play($"hit {before} 0 0"));
        string?[] said = [.. plays.Split(", ").Select(play =>
        {
            tally.See(Play(play));
            return tally.News?.Words;
        })];
        Assert.Equal(news == null ? [] : [$"{news.Split(' ')[0]} {Text(news.Split(' ')[1])}"], said.Index().Where(play => play.Item != null).Select(play => $"{play.Index} {play.Item}"));
        Assert.Equal((hasWorked, outcome.Split(' ') is [var own, var later] ? Localize.I.Format($"Match{later}", Text(own)) : Text(outcome)), (call.HasWorked, call.Outcome));

        static string Text(string key) => Localize.I.Get($"Match{key}");

        AtBatSnapShot Play(string words)
        {
            string[] parts = words.Split(' ');
            int result = (int)typeof(LiveResult).GetField(parts[0])!.GetValue(LuaHelper.Constant.LiveResult)!;
            var (scored, outs) = (int.Parse(parts[2]), int.Parse(parts[3]));
            int batter = parts.Length > 4 ? int.Parse(parts[4]) : 0;
            return isOwn ? book.OwnPlay(result, Scorebook.Rival + (ulong)batter, scored, outs, parts[1]) : book.RivalPlay(result, batter, parts[1], scored, outs);
        }
    }

    OrderCall Order(int group, Aim aim, IUsableAtBat now)
    {
        OrderCall call = new(new() { groupId = group, title = "" }, now, new(aim, 40, 50));
        tally.Add(call);
        return call;
    }
}
