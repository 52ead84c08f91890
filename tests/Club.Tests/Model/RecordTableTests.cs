/*
 * Checks what the record tables show, from the text of a single cell to the choice of rows. The
 * tests of text and order use records made in memory, while the last test fills a match store and
 * reads it through a RecordFilterState. Both ComparisonState and RecordFilterState remember
 * earlier choices, so the assertions in those tests depend on the steps before them and can't be
 * reordered.
 */
using Quorvin.Match;
using Quorvin.Match.Data;
using Quorvin.Match.Records;

namespace Quorvin.Model;

/// The tables of records: the format of values, the order of rows, and which cards are listed.
public class RecordTableTests
{
    public RecordTableTests() => School.Open();

    /// <summary>
    /// The sixteenths are exact in binary, so they are true ties: 0.0625 goes down to .062, 0.1875
    /// up to .188 and 0.3125 down to .312. No at-bats give .000 instead of a division by zero.
    /// </summary>
    [Theory]
    [InlineData(1, 3, ".333")]
    [InlineData(1, 16, ".062")]     // half rounds to the even side
    [InlineData(3, 16, ".188")]
    [InlineData(5, 16, ".312")]
    [InlineData(3, 3, "1.000")]
    [InlineData(0, 0, ".000")]
    public void Averages(int hits, int atBats, string text) =>
        Assert.Equal(text, new RecordCalculator.Record { Hits = hits, PlateAppearances = atBats }.GetText(ResultLogColumnType.BattingAverage));

    /// <summary>
    /// Three outs are an inning, and the average is 27 * earned runs / outs: 27 / 7 = 3.86. Without
    /// an out there is no average, even though a run was earned.
    /// </summary>
    [Theory]
    [InlineData(0, "0", "-")]
    [InlineData(2, "0 2/3", "13.50")]
    [InlineData(6, "2", "4.50")]
    [InlineData(7, "2 1/3", "3.86")]
    public void Innings_and_earned_runs(int outs, string innings, string era)
    {
        var record = new RecordCalculator.Record { GetOutInInnings = [outs], EarnedRun = 1, RunsAllowed = 3 };
        Assert.Equal((innings, era, "1", "3"), (record.GetText(ResultLogColumnType.InningsPitched), record.GetText(ResultLogColumnType.Era),
            record.GetText(ResultLogColumnType.EarnedRuns), record.GetText(ResultLogColumnType.RunsAllowed)));
    }

    /// <summary>
    /// The value lies just below zero, and rounding to two decimals would leave "-0.00" if the sign
    /// were kept.
    /// </summary>
    [Fact]
    public void Hardly_less_than_nothing_has_no_sign() => Assert.Equal("0.00",
        new RecordCalculator.Record { PlateAppearances = 10, Hits = 1, TotalBases = 1, FourBall = 1, StruckOut = 4 }.GetText(ResultLogColumnType.Rc));

    [Fact]
    public void A_second_tap_turns_the_order()
    {
        RecordCalculator.Record Batter(int hits, int atBats, int homers = 0) => new() { Hits = hits, PlateAppearances = atBats, HomeRun = homers };
        var all = new[] { Batter(333, 1000, 1), Batter(3334, 10000, 1), Batter(1, 2), Batter(3336, 10000) };
        var state = new ComparisonState();
        int[] Sorted(ResultLogColumnType column)
        {
            // The first choice puts the highest value on top, and choosing the same column again
            // reverses that.
            state.Choose(column);
            return [.. state.Sort(all).Select(record => Array.IndexOf(all, record))];
        }

        Assert.Equal([2, 3, 1, 0], Sorted(ResultLogColumnType.BattingAverage));     // even if the displayed values are the same
        Assert.Equal([0, 1, 3, 2], Sorted(ResultLogColumnType.BattingAverage));
        // The new column keeps the reversed direction, so the batters without a home run come
        // first. Equal rows stand as they do in the given array, not as the last sorting left
        // them.
        Assert.Equal([2, 3, 0, 1], Sorted(ResultLogColumnType.HomeRun));
        Assert.Equal([0, 1, 2, 3], Sorted(ResultLogColumnType.Era));                // none of them has pitched
    }

    [Fact]
    public void Who_is_listed()
    {
        var girl = Player.Character.Characters[0];
        var store = new MatchResultStore();
        RecordCalculator.Record Played(int times, int outs) =>
            new() { TeamCharacter = new() { id = girl.id }, PlateAppearances = times, GetOutInInnings = [outs] };
        store.AddResult(new() { GradeScore = 1000, Type = MatchCommon.MatchType.Main, MatchRecords = [Played(9, 2)] });
        store.AddResult(new() { GradeScore = 2000, Type = MatchCommon.MatchType.Main, EventId = 3, MatchRecords = [Played(1, 1)] });
        store.AddResult(new() { GradeScore = 1500, Type = MatchCommon.MatchType.Competition, MatchRecords = [Played(50, 9)] });
        var state = new RecordFilterState { ResultStore = store, LowerGradeValue = 1000, UpperGradeValue = 2000, OverThanNum = 10 };

        // The competition match is within the grades but isn't counted, which leaves 9 + 1
        // appearances.
        Assert.Equal((2, 10), (state.GetMatchResultCount(), state.GetRecord(girl)!.PlateAppearances));
        state.CheckOverThan = true;
        Assert.Null(state.GetRecord(girl));         // ten aren't more than ten
        (state.CheckOverThan, state.IsPitcher) = (false, true);
        // The outs of both matches, 2 + 1, make the one inning a pitcher needs. Without the event
        // match, two are left.
        Assert.NotNull(state.GetRecord(girl));
        state.Setting.SetMatchTypeState(FilterSetting.MatchType.Event, false);
        Assert.Null(state.GetRecord(girl));         // two outs aren't an inning
        state.IsPitcher = false;
        state.Setting.SetRarityState(girl.Rarity, false);
        Assert.Null(state.GetRecord(girl));

        // The choice of match types outlives the object without an explicit save, but that of
        // rarities doesn't.
        var again = new FilterSetting();
        again.Load();
        Assert.Equal((false, true), (again.GetMatchTypeState(FilterSetting.MatchType.Event), again.GetRarityState(girl.Rarity)));
    }
}
