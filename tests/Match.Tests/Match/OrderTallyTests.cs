using Quorvin.Match.Data;
using Quorvin.Match.Data.Constants;
using Quorvin.Match.Game.NeoUi;
using static Quorvin.Match.Data.TacticGroup;

namespace Quorvin.Match;

public sealed class OrderTallyTests
{
    readonly Scorebook book = new();
    readonly OrderTally tally = new();

    /// <param name="before">The runners; the batter is 0.</param>
    /// <param name="plays">For each play: its result, the runners afterwards, the runs and the outs. The next batter only matters
    /// if she has a number, too.</param>
    /// <param name="decidedBy">The play that decides about the order. Later plays don't count.</param>
    /// <param name="news">The message about the real result, whatever the order was for.</param>
    [Theory]
    [InlineData(DoublePlayDepth, "1--", "defencedOut 1-- 0 1, strikeout 1-- 0 2", 0, "CallInsteadFly")]      // the order was for two outs
    [InlineData(DoublePlayDepth, "1--", "strikeout 1-- 0 1, hit -2- 0 0", 0, "CallInsteadStrikeout")]
    [InlineData(PitchToContact, "1--", "strikeout 1-- 0 1, twoBaseHit -2- 1 0 5, strikeout -2- 0 2 6", 0, "CallEvenStruckOut")]
    [InlineData(WatchRunners, "1--", "defencedOut 1-- 0 1", 0, "CallHeldHer")]       // the batter, not the runner
    [InlineData(Overpower, "1--", "fourball 01- 0 0, doublePlay --0 0 2, strikeout --- 0 1", 0, "FieldMishapWild")]
    [InlineData(Overpower, "--3", "errored 0-- 1 0", 0, "CallOurErrorScored")]
    [InlineData(PitchToContact, "--3", "hit 0-- 1 0", 0, "CallTheyScored")]
    [InlineData(InfieldIn, "1-3", "doublePlay --- 1 2", 0, "CallTwoOuts")]
    [InlineData(HitAndRun, "12-", "defencedOut -12 0 1, hit -3- 1 0", 0, "CallMovedUp")]
    [InlineData(HitAndRun, "1--", "strikeout 1-- 0 1, homerun --- 1 0", 0, "FieldMishapMissed")]
    [InlineData(SwingForContact, "12-", "strikeout 12- 0 1, twoBaseHit -2- 1 0, hit --3 1 0", 0, "FieldResultstrikeout")]
    [InlineData(SwingForContact, "12-", "twoBaseHit -0- 2 0", 0, "CallScored")]
    [InlineData(SwingForContact, "---", "fourball 0-- 0 0, strikeout 0-- 0 3 5", 0, "CallInsteadWalk")]      // an order to swing doesn't cause a walk
    [InlineData(Huddle, "1--", "defencedOut -1- 0 1", 0, "CallMovedUp")]
    [InlineData(RunHard, "12-", "homerun --- 3 0", 0, "CallHomeRun")]      // the runs scored without the order
    [InlineData(RunHard, "12-", "doublePlay --3 0 2", 0, "CallNoRun")]
    [InlineData(Steal, "1--", "baseStealSucceed -1- 0 0, hit 0-- 1 0", 0, null)]     // its own scene shows it
    [InlineData(Steal, "1--", "baseStealFailed --- 0 1, homerun --- 1 0", 0, "FieldMishapRead")]      // nobody can say that she would have scored
    [InlineData(PickOffThrow, "1--", "caughtLeaning --- 0 1, homerun --- 1 0", 0, "CallCaughtRunner")]
    [InlineData(PickOffThrow, "1--", "hit 01- 0 0", 0, null)]        // the throw was shown, and had no effect on the batter
    [InlineData(PickOffThrow, "1--", "strikeout 1-- 0 1", 0, null)]      // the out is the batter's
    [InlineData(PickOffThrow, "1--", "baseStealFailed --- 0 1", 0, null)]
    [InlineData(IntentionalWalk, "-2-", "fourball 02- 0 0, defencedOut 02- 0 1 5", 1, "CallGotHer")]     // the order was about the next batter
    [InlineData(IntentionalWalk, "-2-", "fourball 02- 0 0, errored 502 0 0 5", 1, "CallOurError")]        // the walk isn't the reason
    public void What_has_come_of_an_order(int group, string before, string plays, int decidedBy, string? news)
    {
        bool isOwn = group is HitAndRun or SwingForContact or RunHard or Steal or Huddle;
        int back = news == "CallHomeRun" || news?.StartsWith("CallInstead", StringComparison.Ordinal) == true ? 3 : 0;
        OrderCall call = new(new() { groupId = group, title = "" }, Play($"hit {before} 0 0"));
        tally.Add(call);
        var seen = plays.Split(", ").Select(Play).ToArray();
        string?[] said = [.. seen.Select(play =>
        {
            tally.See(play, _ => back);
            return tally.News?.Words;
        })];
        string words = Localize.I.Format($"Match{news}", seen[decidedBy].Point());
        Assert.Equal(seen.Select((_, i) => i != decidedBy || news == null ? null : back > 0 ? Localize.I.Format("MatchCallRepaid", words, back) : words), said);
        Assert.Equal((back > 0, seen[decidedBy]), (call.WasSpared, call.Play));

        AtBatSnapShot Play(string words)
        {
            string[] parts = words.Split(' ');
            int result = (int)typeof(LiveResult).GetField(parts[0])!.GetValue(LuaHelper.Constant.LiveResult)!;
            var (scored, outs) = (int.Parse(parts[2]), int.Parse(parts[3]));
            int batter = parts.Length > 4 ? int.Parse(parts[4]) : 0;
            var play = isOwn ? book.OwnPlay(result, Scorebook.Rival + (ulong)batter, scored, outs, parts[1])
                : book.RivalPlay(result, batter, parts[1], scored, outs);
            play.Ballistic = new(new Model.MatchBallistic()) { Angle = play.IsDoublePlay() ? Data.Ballistic.AngleEnum.Grounder : Data.Ballistic.AngleEnum.Fly };
            return play;
        }
    }

    [Theory]
    [InlineData(SwingForContact, "hit", true)]
    [InlineData(SwingForContact, "fourball", false)]
    [InlineData(LongLook, "fourball", true)]
    [InlineData(LongLook, "errored", false)]
    public void An_order_is_praised_for_what_it_has_done(int group, string result, bool isPraised)
    {
        tally.Add(new(new() { groupId = group, title = "" }, book.OwnPlay(LuaHelper.Constant.LiveResult.hit, Scorebook.Rival, 0, 0, "---")));
        tally.See(book.OwnPlay((int)typeof(LiveResult).GetField(result)!.GetValue(LuaHelper.Constant.LiveResult)!, Scorebook.Rival, 0, 0, "0--"));
        Assert.Equal(isPraised, tally.News?.IsGood == true);
    }

    /// On an error, she has swung as ordered, but her swing didn't decide the play.
    [Theory]
    [InlineData("fourball", "MatchCallInsteadWalk")]
    [InlineData("errored", "MatchCallInsteadError")]
    public void An_order_that_was_not_needed_tells_what_has_come_back(string result, string words)
    {
        tally.Add(new(new() { groupId = SwingForPower, title = "" }, book.OwnPlay(LuaHelper.Constant.LiveResult.hit, Scorebook.Rival, 0, 0, "---")));
        tally.See(book.OwnPlay((int)typeof(LiveResult).GetField(result)!.GetValue(LuaHelper.Constant.LiveResult)!, Scorebook.Rival, 0, 0,
            "0--"), group => group == SwingForPower ? 6 : 0);
        Assert.Equal(Localize.I.Format("MatchCallRepaid", Localize.I.Get(words), 6), tally.News?.Words);
    }

    /// An order to prevent a run can't claim that it never came into play while a run scores.
    [Theory]
    [InlineData("defencedOut", Data.Ballistic.AngleEnum.Fly, 1, "MatchCallNoGrounder")]
    [InlineData("hit", Data.Ballistic.AngleEnum.Liner, 1, "MatchCallNoGrounder")]
    [InlineData("defencedOut", Data.Ballistic.AngleEnum.Fly, 0, "MatchCallInsteadFly")]
    public void A_run_past_the_infield_has_a_reason(string result, Data.Ballistic.AngleEnum angle, int runs, string words)
    {
        OrderCall call = new(new() { groupId = InfieldIn, title = "" }, book.RivalPlay(LuaHelper.Constant.LiveResult.hit, 1, "--1"));
        tally.Add(call);
        var play = book.RivalPlay((int)typeof(LiveResult).GetField(result)!.GetValue(LuaHelper.Constant.LiveResult)!, 0, runs > 0 ? "---" : "--1", runs, 1);
        play.Ballistic = new(new Model.MatchBallistic()) { Angle = angle };
        tally.See(play, _ => 4);
        Assert.Equal((Localize.I.Format("MatchCallRepaid", Localize.I.Get(words), 4), Localize.I.Get(words)), (tally.News?.Words, call.Verdict));
    }

    /// With other runners on base, the play has brought a run all the same.
    [Theory]
    [InlineData("-12", 1)]
    [InlineData("-1-", 0)]
    public void Who_was_to_run_hard_and_stopped_at_third_has_a_reason(string bases, int runs)
    {
        int hit = LuaHelper.Constant.LiveResult.hit;
        OrderCall call = new(new() { groupId = RunHard, title = "" }, book.OwnPlay(hit, Scorebook.Rival, 0, 0, bases));
        tally.Add(call);
        var play = book.OwnPlay(hit, Scorebook.Rival, runs, 0, "0-1");
        play.Ballistic = new(new Model.MatchBallistic()) { Area = Data.Ballistic.AreaEnum.Outfield };
        tally.See(play, _ => 1);
        string why = Localize.I.Get("MatchCallStoppedAtThird");
        Assert.Equal((Localize.I.Format("MatchCallRepaid", why, 1), why), (tally.News?.Words, call.Verdict));
    }

    /// An order is only praised if the play after it succeeded and the chance on its card came true.
    /// - The end of the half tells what became of a chance for the whole half, unless the runs would seem to contradict it.
    /// - Every order that was golden on the field is counted at the end.
    /// <param name="runs">The runs of each play after the order. The last play ends the half.</param>
    [Theory]
    [InlineData(true, "hit", 1, "0 1 0", true, "PaidOff")]
    [InlineData(true, "hit", 1, "1 0 0", true, "PaidOff")]
    [InlineData(true, "strikeout", 1, "0 1 0", true, "Anyway")]
    [InlineData(true, "hit", 1, "0 1 0", true, "Anyway", 15)]         // the card had advised against it
    [InlineData(true, "strikeout", 1, "0 0 0", false, "InVain")]
    [InlineData(true, "hit", 1, "0 0 0", false, "WorkedNoRun")]
    [InlineData(true, "hit", 2, "0 1 0", false, "WorkedFew")]
    [InlineData(true, "hit", 0, "0 0 0", true, "PaidOff")]        // she only had to get on base
    [InlineData(true, "strikeout", 0, "0 0 0", false, "InVain")]
    [InlineData(false, "strikeout", 1, "0 0 0", true, "PaidOff")]
    [InlineData(false, "strikeout", 1, "0 1 0", false, "WorkedLost")]
    [InlineData(false, "hit", 1, "0 0 0", true, "Held")]
    [InlineData(false, "hit", 1, "0 0 0", true, "Held", 49)]          // against the odds
    [InlineData(false, "hit", 2, "0 1 0", true, "Few")]
    [InlineData(false, "hit", 1, "0 1 0", false, "InVain")]
    public void An_order_pays_off_if_its_play_and_the_chance_on_its_card_come_out_well(bool isOwn, string first, int aim, string runs,
        bool hasComeTrue, string verdict, int chance = 54)
    {
        int hit = LuaHelper.Constant.LiveResult.hit, strikeout = LuaHelper.Constant.LiveResult.strikeout;
        var now = Play(hit, 0, 0);
        OrderCall call = new(new() { groupId = isOwn ? SwingForContact : PitchToContact, title = "" },
            now) { Promise = new(new Aim(isOwn ? "MatchOutlookOwn" : "MatchOutlookRival", aim, IsKeptAway: !isOwn), 20, chance) };
        tally.Add(call);
        int[] each = [.. runs.Split(' ').Select(int.Parse)];
        tally.See(Play(first == "hit" ? hit : strikeout, each[0], 0));
        bool wasGolden = tally.News!.IsGood;
        tally.See(Play(hit, each[1], 0));
        Assert.Equal(aim == 0 ? first == "hit" : each.Sum() >= aim ? isOwn : null, call.HasComeTrue);
        Assert.Equal(call.HasComeTrue == null ? chance : null, call.OpenChance);
        tally.See(Play(strikeout, each[2], 3));
        Assert.Equal((hasComeTrue, verdict == "PaidOff"), (call.HasComeTrue, call.HasPaidOff));
        Assert.Equal(Localize.I.Format($"MatchResultOrders{verdict}", each.Sum()), call.Verdict);
        bool isClear = aim > 0 && hasComeTrue == (each.Sum() > 0 == isOwn);       // next to "1 run!", a failed chance of two runs isn't mentioned
        string outcome = !hasComeTrue ? chance < 50 ? "Missed" : "Wasted" : chance < 50 ? isOwn ? "True" : "Held" : isOwn ? "Taken" : "Kept";
        Assert.Equal(isClear ? Localize.I.Format($"MatchHalfChance{outcome}", chance, call.Promise!.Value.Aim.Hope) : "",
            tally.EchoAfter(new(now.InningNumber, now.TopFlag, isPlayer: isOwn)));
        Assert.Equal(wasGolden ? Localize.I.Format("MatchResultOrders", 1) : Localize.I.Get("MatchResultOrdersTitle"), tally.Words);

        AtBatSnapShot Play(int result, int scored, int outs) =>
            isOwn ? book.OwnPlay(result, Scorebook.Rival, scored, outs, "0--") : book.RivalPlay(result, 0, "0--", scored, outs);
    }

    [Fact]
    public void Only_the_last_chance_that_the_player_has_read_is_named_after_the_half()
    {
        int hit = LuaHelper.Constant.LiveResult.hit;
        var now = book.RivalPlay(hit, 0, "0--");
        tally.Add(new(new() { groupId = PitchToContact, title = "" }, now) { Promise = new(new Aim("MatchOutlookRival", 1, IsKeptAway: true), 60, 65) });
        tally.See(book.RivalPlay(hit, 0, "0--", runs: 1, outs: 3));
        foreach (int batter in new[] { 0, 1 })
        {
            book.Game.ShownChances.Note(new(default, Scorebook.Rival + (ulong)batter, "", 1));
            Assert.Equal(batter == 0, tally.EchoAfter(new(now.InningNumber, now.TopFlag, isPlayer: false)) != "");
        }
    }

    [Fact]
    public void Changes_of_players_are_no_tactics()
    {
        var now = book.OwnPlay(LuaHelper.Constant.LiveResult.hit, Scorebook.Rival, 0, 0, "---");
        tally.Add(new(new() { groupId = PinchHitter, title = "" }, now));
        Assert.Equal("", tally.Words);
        tally.Add(new(new() { groupId = SwingForContact, title = "" }, now));
        Assert.Equal(Localize.I.Get("MatchResultOrdersTitle"), tally.Words);
    }

    [Theory]
    [InlineData("hit", "01-", "MatchCutinSafe")]
    [InlineData("caughtLeaning", "---", "MatchDuelGridPickOff")]
    public void The_list_names_the_runner_for_a_pick_off_throw(string result, string bases, string deed)
    {
        var girls = Manager.Master.Character.ObjectList.Where(card => !card.IsMaterial()).DistinctBy(card => card.characterProfileId).Take(2).ToArray();
        for (int i = 0; i < girls.Length; i++) book.Game.rivalTeam.GetMember(Scorebook.Rival + (ulong)i)!.PlayerCharacter = girls[i].CreateCharacter(1);
        OrderCall call = new(new() { groupId = PickOffThrow, title = "" }, book.RivalPlay(LuaHelper.Constant.LiveResult.hit, 1, "1--"));
        tally.Add(call);
        tally.See(book.RivalPlay((int)typeof(LiveResult).GetField(result)!.GetValue(LuaHelper.Constant.LiveResult)!, 0, bases));
        var list = Layouts.Get("Dialog/OrderCallsDialog").Copy<Dialog.OrderCallsDialog>();
        list.Show([call]);
        string runner = book.Game.rivalTeam.GetMember(Scorebook.Rival + 1)!.PlayerCharacter!.ProfileMaster!.lastName;
        Assert.Equal(Localize.I.Format("MatchFieldBrief", runner, Localize.I.Get(deed)),
            list.Object.InChildren<Dialog.OrderCallLine>(inactive: true)!.Object.Find("play")!.Get<Text>()!.Value);
    }
}
