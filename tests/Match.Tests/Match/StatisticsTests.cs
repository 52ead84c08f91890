/*
 * Checks how pitchers, batters and whole matches are credited from single plays. Tests feed a
 * `Scorebook` with `RivalPlay` against the current `Pitcher` and `OwnPlay` for a girl of the
 * player's team, then read the totals through `Of`, `Record` or `Game`. The order of calls
 * matters, since score, outs, bases, inning and pitcher carry over to the next play. The places in
 * a base string are first, second and third base; a digit is the batter's number and a dash an
 * empty base. Other tests fill a record by hand to check ranking and rates.
 */
using Quorvin.Dialog.MatchIndividualRecord;
using Quorvin.Match.Data;
using Quorvin.Match.Data.Constants;
using Quorvin.Model;
using Quorvin.Scene.MatchResult;

namespace Quorvin.Match;

public class StatisticsTests
{
    /// <summary>
    /// xUnit makes a new instance of the class for each test, so no test sees the plays of another.
    /// </summary>
    readonly Scorebook book = new();
    readonly LiveResult how = LuaHelper.Constant.LiveResult;

    /// <summary>
    /// Read anew at each use: the id of the first girl on the bench. Without a team or an order it
    /// throws.
    /// </summary>
    ulong Reliever => Player.Team.Data!.order!.GetBenchMembers()[0].id;

    /// <summary>
    /// Both counts are in one string, so a failed comparison shows them together.
    /// </summary>
    string Runs(ulong pitcher) => $"{book.Of(pitcher).RunsAllowed} runs, {book.Of(pitcher).EarnedRun} earned";

    static ulong At(Position.Index place) => Player.Team.Data!.order!.GetCharacterByPositionIndex(place)!.id;

    [Fact]
    public void A_run_after_an_error_is_not_the_pitchers()
    {
        // Batter 0 is on first only because of the error. When the double of batter 1 brings her
        // home, the run counts but isn't earned. Batter 1 got on by her own hit, so the next run
        // is earned.
        book.RivalPlay(how.errored, 0, "0--");
        book.RivalPlay(how.twoBaseHit, 1, "-1-", runs: 1);
        Assert.Equal("1 runs, 0 earned", Runs(book.Pitcher));
        book.RivalPlay(how.hit, 2, "2--", runs: 1);
        Assert.Equal("2 runs, 1 earned", Runs(book.Pitcher));
        // The error stands for an out that should have been made. With these two strikeouts that
        // makes three, so the runs of batters 2 and 5 aren't earned either: 4 runs, but still 1
        // earned.
        book.RivalPlay(how.strikeout, 3, "2--", outs: 1);
        book.RivalPlay(how.strikeout, 4, "2--", outs: 1);       // without the error, the half would be over
        book.RivalPlay(how.homerun, 5, "---", runs: 2);
        Assert.Equal("4 runs, 1 earned", Runs(book.Pitcher));
    }

    [Fact]
    public void Who_begins_a_tie_break_on_base_is_not_the_pitchers()
    {
        (book.Inning, ulong starter) = (10, book.Pitcher);
        book.Place("10-");
        // Runner 0, who was placed on second, is forced out, and batter 2 inherits her standing.
        // The homer then brings in 1 and 2 for the starter, neither of them earned, and batter 3
        // as the reliever's own earned run.
        book.RivalPlay(how.forceOutFirstRunner, 2, "21-", outs: 1);
        book.Pitcher = Reliever;
        book.RivalPlay(how.homerun, 3, "---", runs: 3);
        Assert.Equal(("2 runs, 0 earned", "1 runs, 1 earned"), (Runs(starter), Runs(Reliever)));
        Assert.Equal(1, book.Of(starter).Outs);
    }

    [Fact]
    public void Runners_belong_to_the_pitcher_who_let_them_on()
    {
        ulong starter = book.Pitcher;
        book.RivalPlay(how.hit, 0, "0--");
        book.RivalPlay(how.hit, 1, "1-0");
        book.Pitcher = Reliever;
        book.RivalPlay(how.forceOutFirstRunner, 2, "2-0", outs: 1);       // replaces the starter's runner
        // Three score: batter 0, batter 2 and batter 3. The first two are charged to the starter,
        // although batter 2 got on against the reliever.
        book.RivalPlay(how.homerun, 3, "---", runs: 3);
        Assert.Equal("2 runs, 2 earned", Runs(starter));
        Assert.Equal("1 runs, 1 earned", Runs(Reliever));
        Assert.Equal((2, 1, 0), (book.Of(Reliever).TotalBattersFaced, book.Of(Reliever).Outs, book.Of(starter).Outs));
    }

    [Fact]
    public void A_pick_off_is_an_out_but_nobodys_at_bat()
    {
        book.RivalPlay(how.fourball, 0, "0--");
        // The runner is caught while batter 1 is at the plate, whose turn isn't over. So the out
        // is counted, but the batters faced stay at 1, from the walk.
        var pickOff = book.RivalPlay(how.caughtLeaning, 1, "---", outs: 1);
        Assert.Equal((1, 1), (book.Of(book.Pitcher).TotalBattersFaced, book.Of(book.Pitcher).Outs));
        var (batting, pitching) = (new BattingHistory(), new PitchingHistory());
        batting.history[pickOff.SerialNumber] = pitching.history[pickOff.SerialNumber] = pickOff;
        Assert.Equal((0, 0), (batting.GetResult().numOfAtBat, pitching.GetResult(int.MaxValue).numOfButter));
    }

    [Fact]
    public void Win_loss_and_save_follow_the_lead()
    {
        ulong starter = book.Pitcher, batter = At(Position.Index.First);
        // Four innings of three strikeouts give the starter 12 outs. The loop leaves the inning at
        // 5, so it is set back to 4 before the run that takes the lead.
        for (book.Inning = 1; book.Inning <= 4; book.Inning++)
            for (int n = 0; n < 3; n++) book.RivalPlay(how.strikeout, n, "---", outs: 1);
        book.Inning = 4;
        book.OwnPlay(how.homerun, batter, runs: 1);
        Assert.Equal((starter, null), (book.Record.WinPitcher?.id, book.Record.SavePitcher?.id));
        book.Inning = 5;
        book.Pitcher = Reliever;
        for (int n = 0; n < 3; n++) book.RivalPlay(how.strikeout, n, "---", outs: 1);
        Assert.Equal((starter, Reliever), (book.Record.WinPitcher?.id, book.Record.SavePitcher?.id));
        // The final judgement depends on how the match ended. With 12 outs the starter keeps the
        // win if it was called after five innings; otherwise the win passes to the reliever, who
        // then can't have the save as well.
        book.Record.JudgePitcherCreditAfterGame(fiveInningCalled: true);
        Assert.Equal(starter, book.Record.WinPitcher?.id);
        book.Record.JudgePitcherCreditAfterGame(fiveInningCalled: false);       // four innings aren't enough
        Assert.Equal((Reliever, null), (book.Record.WinPitcher?.id, book.Record.SavePitcher?.id));
        // This makes it 1-1, and a tie takes the win away. The next homer makes it 1-2, and the
        // loss goes to the reliever, who gave up that run.
        book.RivalPlay(how.homerun, 1, "---", runs: 1);
        Assert.Null(book.Record.WinPitcher);
        book.RivalPlay(how.homerun, 2, "---", runs: 1);
        Assert.Equal(Reliever, book.Record.LosePitcher?.id);
    }

    [Fact]
    public void A_reliever_who_begins_with_a_caught_runner_can_still_save_the_game()
    {
        ulong batter = At(Position.Index.First);
        book.RivalPlay(how.strikeout, 0, "---", outs: 1);
        book.OwnPlay(how.homerun, batter, runs: 1);
        book.Inning = 2;
        book.RivalPlay(how.hit, 1, "1--");
        book.Pitcher = Reliever;
        // The reliever enters at 1-0, and her first out is made on the bases, before any batter
        // has finished against her. That must not cost her the save.
        book.RivalPlay(how.baseStealFailed, 2, "---", outs: 1);
        book.RivalPlay(how.strikeout, 2, "---", outs: 1);
        Assert.Equal(Reliever, book.Record.SavePitcher?.id);
    }

    [Fact]
    public void Three_innings_save_a_game_however_big_the_lead_is()
    {
        ulong starter = book.Pitcher;
        // In baseball, a lead of up to three runs lets one last inning earn a save. With four,
        // only the length of the relief can earn it: innings 7 to 9.
        book.OwnPlay(how.homerun, At(Position.Index.First), runs: 4);
        for (book.Inning = 1; book.Inning <= 9; book.Inning++)
        {
            if (book.Inning == 7) book.Pitcher = Reliever;
            for (int n = 0; n < 3; n++) book.RivalPlay(how.strikeout, n, "---", outs: 1);
        }
        book.Record.JudgePitcherCreditAfterGame(fiveInningCalled: false);
        Assert.Equal((starter, Reliever), (book.Record.WinPitcher?.id, book.Record.SavePitcher?.id));
    }

    [Fact]
    public void Whoever_turned_the_match_comes_before_those_who_added_to_the_lead()
    {
        ulong turner = At(Position.Index.First), follower = At(Position.Index.Second);
        // The score goes from 0-1 to 2-1 and then to 5-1. The follower brought in more runs with
        // the same kind of hit, yet comes second.
        book.RivalPlay(how.homerun, 0, "---", runs: 1);
        book.OwnPlay(how.homerun, turner, runs: 2);
        book.OwnPlay(how.homerun, follower, runs: 3);
        Assert.Equal([turner, follower], book.Record.GetHeroineList().Take(2).Select(record => record.TeamCharacter!.id));
    }

    [Fact]
    public void A_home_run_that_brings_more_is_worth_more_than_the_hit_that_turned_the_match()
    {
        ulong turner = At(Position.Index.First), slugger = At(Position.Index.Second);
        book.RivalPlay(how.homerun, 0, "---", runs: 1);
        // Here the lead is taken with a plain hit instead of a homer. The turner's second hit,
        // without a run, must not lift her above the slugger either.
        book.OwnPlay(how.hit, turner, runs: 2);
        book.OwnPlay(how.homerun, slugger, runs: 3);
        book.OwnPlay(how.hit, turner, runs: 0);
        Assert.Equal(slugger, book.Record.GetHeroineList()[0].TeamCharacter!.id);
    }

    [Theory]
    [InlineData(8, true)]
    [InlineData(5, false)]
    public void A_winning_hit_late_is_worth_more_than_a_home_run_early(int inning, bool isBest)
    {
        ulong winner = At(Position.Index.First), slugger = At(Position.Index.Second);
        // The score goes from 2-0 to 2-2 and then to 3-2. Only the inning of the last hit differs
        // between the cases: in the eighth it outweighs the homer, in the fifth it doesn't.
        book.OwnPlay(how.homerun, slugger, runs: 2);
        book.RivalPlay(how.homerun, 0, "---", runs: 2);
        book.Inning = inning;
        book.OwnPlay(how.hit, winner, runs: 1);
        Assert.Equal(isBest ? winner : slugger, book.Record.GetHeroineList()[0].TeamCharacter!.id);
    }

    [Fact]
    public void Four_hits_are_worth_more_than_the_winning_one()
    {
        ulong winner = At(Position.Index.First), hitter = At(Position.Index.Second);
        book.RivalPlay(how.homerun, 0, "---", runs: 1);
        book.OwnPlay(how.twoBaseHit, hitter, runs: 1);
        // With the double that tied the match at 1-1, these make four hits, against a single one
        // in the eighth that brings the 2-1.
        for (int n = 0; n < 3; n++) book.OwnPlay(how.hit, hitter, runs: 0);
        book.Inning = 8;
        book.OwnPlay(how.hit, winner, runs: 1);
        Assert.Equal(hitter, book.Record.GetHeroineList()[0].TeamCharacter!.id);
    }

    [Fact]
    public void Who_walks_the_lead_in_is_no_better_than_who_has_hit_or_pitched_for_it()
    {
        ulong walker = At(Position.Index.First), hitter = At(Position.Index.Second);
        book.RivalPlay(how.homerun, 0, "---", runs: 1);
        book.OwnPlay(how.hit, hitter, runs: 1);
        book.Inning = 8;
        book.OwnPlay(how.fourball, walker, runs: 1);
        Assert.Equal(hitter, book.Record.GetHeroineList()[0].TeamCharacter!.id);
        // The homer has given the pitcher a record, found by its batters faced. It is overwritten
        // with 25 outs, 7 hits and 2 runs, which must rank above both batters.
        var pitcher = book.Record.Records.Find(record => record.TotalBattersFaced > 0)!;
        (pitcher.GetOutInInnings, pitcher.HitsAllowed, pitcher.RunsAllowed) = ([25], 7, 2);
        Assert.Equal(pitcher, book.Record.GetHeroineList()[0]);
    }

    [Theory]
    [InlineData("homerun", 3, "HomeRun", "three-run homer")]
    [InlineData("hit", 2, "Runs", 2)]
    [InlineData("hit", 0, "Hits", 1)]
    public void Of_her_first_start_the_best_is_told(string result, int runs, string best, object deed)
    {
        Localize.I.SetLanguage("English");
        var girl = Player.Team.Data!.order!.GetCharacterByPositionIndex(Position.Index.First)!;
        Player.Mypage.Set(new() { mypage = new() { isNewcomer = true, playerHomeCharacterId = girl.id } });
        // Attribute arguments must be constants, but the result codes are fields of an object. So
        // a case names the field, and reflection reads its number.
        var play = book.OwnPlay((int)typeof(LiveResult).GetField(result)!.GetValue(how)!, girl.id, runs);
        book.Game.innings.Add(new(1, isTop: false, isPlayer: true) { atBats = { play } });
        book.Game.Record.CalculateRecordData(play);
        Assert.Equal(Localize.I.Format($"MatchResultDebut{best}", girl.Character!.ProfileMaster!.lastName, deed), Debut.Of(book.Game, isHers: false));
    }

    /// The player has put in another new girl herself.
    [Fact]
    public void Of_several_first_starts_the_best_is_told()
    {
        Localize.I.SetLanguage("English");
        ulong announced = At(Position.Index.First);
        var best = Player.Team.Data!.order!.GetCharacterByPositionIndex(Position.Index.Second)!;
        // Only the first girl is announced as the newcomer. The second has the better day, a
        // double with two runs against a hit with none, so the text must name her.
        Player.Mypage.Set(new() { mypage = new() { isNewcomer = true, playerHomeCharacterId = announced } });
        book.Game.Record.CalculateRecordData(book.OwnPlay(how.hit, announced, runs: 0));
        book.Game.Record.CalculateRecordData(book.OwnPlay(how.twoBaseHit, best.id, runs: 2));
        Assert.Equal(Localize.I.Format("MatchResultDebutRuns", best.Character!.ProfileMaster!.lastName, 2), Debut.Of(book.Game, isHers: false));
    }

    /// The lead that she took was lost again, and she had no hit.
    [Fact]
    public void Three_hits_are_worth_more_than_a_run_batted_in_with_an_out()
    {
        ulong without = At(Position.Index.First), hitter = At(Position.Index.Second);
        book.RivalPlay(how.homerun, 0, "---", runs: 1);
        book.OwnPlay(how.homerun, At(Position.Index.Third), runs: 1);
        // This makes it 2-1, and the next homer 2-2. So she has one run batted in and a lead that
        // didn't last, against three hits.
        book.OwnPlay(how.tagUp, without, runs: 1);
        book.RivalPlay(how.homerun, 0, "---", runs: 1);
        for (int n = 0; n < 3; n++) book.OwnPlay(how.hit, hitter, runs: 0);
        var order = book.Record.GetHeroineList().ConvertAll(record => record.TeamCharacter!.id);
        Assert.True(order.IndexOf(hitter) < order.IndexOf(without));
    }

    [Fact]
    public void The_first_runs_of_a_match_turn_nothing()
    {
        var order = Player.Team.Data!.order!;
        ulong first = order.GetCharacterByPositionIndex(Position.Index.First)!.id, better = order.GetCharacterByPositionIndex(Position.Index.Second)!.id;
        // The score goes from 0-0 to 2-0 and then to 4-0. Taking the first lead gives no bonus, so
        // the additional hit of `better` decides.
        book.OwnPlay(how.homerun, first, runs: 2);
        book.OwnPlay(how.homerun, better, runs: 2);
        book.OwnPlay(how.hit, better, runs: 0);
        Assert.Equal(better, book.Record.GetHeroineList()[0].TeamCharacter!.id);
    }

    [Theory]
    [InlineData(27, 0, 0, true, true)]
    [InlineData(27, 4, 0, true, false)]
    [InlineData(27, 5, 0, true, false)]     // nobody has scored
    [InlineData(27, 2, 1, true, false)]
    [InlineData(27, 4, 1, true, false)]     // she pitched alone and allowed hardly any runs
    [InlineData(27, 6, 2, false, false)]
    [InlineData(15, 2, 0, true, false)]     // the match ended after five innings
    [InlineData(14, 0, 0, false, false)]
    public void A_great_day_on_the_mound_counts_more_than_runs_batted_in(int outs, int hits, int runs, bool isBest, bool isNoHitter)
    {
        var pitcher = new RecordCalculator.Record { GetOutInInnings = [outs], TotalBattersFaced = outs + hits, HitsAllowed = hits, RunsAllowed = runs };
        var batter = new RecordCalculator.Record { Hits = 2, TotalBases = 2, Rbi = 2 };
        // The batter is added first, so a pitcher in front of her was put there by the ranking and
        // not by the order of entry.
        book.Record.Records.AddRange([batter, pitcher]);
        Assert.Equal(isBest ? [pitcher, batter] : [batter, pitcher], book.Record.GetHeroineList());
        Assert.Equal(isNoHitter, book.Record.IsNoHitter(pitcher));
        // A second record with a batter faced means that two have pitched, and then it is no
        // longer a no-hitter of the first.
        book.Record.Records.Add(new() { TotalBattersFaced = 1 });
        Assert.False(book.Record.IsNoHitter(pitcher));
    }

    [Fact]
    public void Who_pitched_well_and_hit_a_home_run_is_better_than_who_only_turned_the_match()
    {
        var order = Player.Team.Data!.order!;
        ulong both = order.GetCharacterByPositionIndex(Position.Index.First)!.id, turner = order.GetCharacterByPositionIndex(Position.Index.Second)!.id;
        book.RivalPlay(how.homerun, 0, "---", runs: 1);
        book.OwnPlay(how.hit, turner, runs: 2);
        book.OwnPlay(how.homerun, both, runs: 3);
        var record = book.Record.Records.Find(record => record.TeamCharacter!.id == both)!;
        (record.GetOutInInnings, record.HitsAllowed, record.RunsAllowed) = ([27], 4, 1);
        Assert.Equal(both, book.Record.GetHeroineList()[0].TeamCharacter!.id);
    }

    /// Japanese scoreboards mark that inning.
    [Theory]
    [InlineData("Japanese")]
    [InlineData("English")]
    public void The_runs_that_end_a_match_count_on_its_board(string language)
    {
        Localize.I.SetLanguage(language);
        var board = new TestHost().Show("<Object use=\"Match/ScoreBoard\" />").Get<ScoreBoardController>()!;
        Context.GameData = book.Game;
        book.Game.isBatFirst = false;
        board.SetScore(new() { top = [1, 0, 0, 0, 0, 0, 0, 3, 0], bottom = [0, 0, 2, 0, 0, 0, 0, 1, 2] });
        // The top adds up to 1 + 3 = 4 and the bottom to 2 + 1 + 2 = 5. The last 2 are the runs
        // that end the match, and they must be in the sum in both languages.
        Assert.Equal(["4", "5"], new[] { "second", "first" }.Select(line => board.Object.Find(line)!.Find<Text>("runsText")!.Value));
    }

    [Fact]
    public void Rates_of_a_record()
    {
        // Four plate appearances less a walk and a bunt leave 2 at-bats, so the average is 1/2. On
        // base is (1 + 1) / 4, with the bunt in the divisor. Slugging is 1/2, which makes Ops 1.0.
        var record = new RecordCalculator.Record { PlateAppearances = 4, FourBall = 1, SacrificeBunt = 1, Hits = 1, TotalBases = 1, EarnedRun = 1 };
        Assert.Equal((2, 0.5, 0.5, 1.0), (record.Bats, record.BattingAverage, record.BasePercentage, record.Ops));
        // An earned run without an out gives infinity and no exception. With one out it is 1 × 27
        // / 1, since nine innings have 27 outs.
        Assert.Equal(double.PositiveInfinity, record.ERA);
        record.GetOutInInnings[0] = 1;
        Assert.Equal(27, record.ERA);
        Assert.DoesNotContain("ERA", GameJson.Write(record));
    }
}
