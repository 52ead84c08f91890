/*
 * Checks the match log and the tournament book by adding results through one store object and
 * reading them back through a new one, so that the assertions see what was stored and not what was
 * left in memory. Girl and Record build small inputs whose sums can be done by hand, and Log fills
 * a match log with them. The constructor opens the school before each test, because Girl reads the
 * player's characters.
 */
using Quorvin.Match;
using Quorvin.Match.Data;
using Quorvin.Match.Records;
using Quorvin.Scene.MatchResult;

namespace Quorvin.Model;

/// The records of matches on this device.
public class RecordBookTests
{
    public RecordBookTests() => School.Open();

    static Character Girl(int n) => Player.Character.Characters[n];

    /// <summary>
    /// Each plate appearance is a hit, and all outs fall in the first of nine innings. The place in
    /// the batting order is the girl's index plus one.
    /// </summary>
    static RecordCalculator.Record Record(int girl, int hits = 0, int outs = 0, int earned = 0) => new()
    {
        TeamCharacter = new() { id = Girl(girl).id, battingOrder = girl + 1 },
        PlateAppearances = hits,
        Hits = hits,
        Strikeouts = outs,
        GetOutInInnings = [outs, 0, 0, 0, 0, 0, 0, 0, 0],
        EarnedRun = earned,
    };

    static MatchResultStore Log(params (MatchCommon.MatchType Type, uint Event, int Grade)[] matches)
    {
        var log = new MatchResultStore();
        foreach (var (type, id, grade) in matches) log.AddResult(new() { Type = type, EventId = id, GradeScore = grade, MatchRecords = [Record(0, hits: 1)] });
        return new();     // in its stored form
    }

    [Fact]
    public void The_log_tells_the_kinds_of_match_apart()
    {
        var log = Log((MatchCommon.MatchType.Main, 0, 1000), (MatchCommon.MatchType.Main, 5, 1000), (MatchCommon.MatchType.Main, 0, 1500),
            (MatchCommon.MatchType.RankingMatch, 0, 2000), (MatchCommon.MatchType.Scarecrow, 0, 2001));

        // Both ends of the range belong to it: the grades 1000 and 2000 count, and 2001 doesn't.
        int Count(FilterSetting.MatchType type) => log.GetRangeResults(1000, 2000)!.Count(result => result.IsMatchType(type));
        Assert.Equal([2, 1, 0, 1, 0], System.Enum.GetValues<FilterSetting.MatchType>().Select(Count));
        Assert.Equal((5, 2001), (log.GetMatchResultCount(), log.GetMaxGradeScore()));
        // Each logged match gives girl 0 one hit, so her sum is the number of matches in the
        // range. A girl who played in none gets a sum without a character, not null.
        Assert.Equal(4, MatchResultStore.CharacterRecordSum(Girl(0), log.GetRangeResults(1000, 2000)).Hits);
        Assert.Null(MatchResultStore.CharacterRecordSum(Girl(1), log.GetRangeResults(0, 9999)).TeamCharacter);
    }

    [Fact]
    public void The_log_keeps_the_newest_hundred_matches()
    {
        var log = Log([.. Enumerable.Range(0, 101).Select(n => (MatchCommon.MatchType.Main, 0u, n))]);
        Assert.Equal((100, 100), (log.GetMatchResultCount(), log.GetRangeResults(1, 100)!.Count));
        // The log is full with the grades 1 to 100, so this result pushes out grade 1. The range
        // from 2 then holds 99 old matches and the new one.
        log.AddResult(new() { GradeScore = 50 });
        Assert.Equal(100, log.GetRangeResults(2, 100)!.Count);
        log.DeletedBackUp();
        Assert.Equal((0, 0, false), (log.GetRangeResults(2, 100)!.Count, log.GetMaxGradeScore(), new MatchResultStore().IsBackupData()));
    }

    [Fact]
    public void A_kind_of_match_that_is_gone_counts_as_none_of_the_others()
    {
        // The text goes under the key before the store is made. The unknown type becomes Default,
        // and the entry after it is still read.
        PrefUtil.SetString("ResultLogStore",
            """{"results":[{"GradeScore":1,"EventId":0,"Type":"Gamble","MatchRecords":[]},{"GradeScore":2,"EventId":0,"Type":"LeagueMatch","MatchRecords":[]}]}""");
        Assert.Equal([MatchCommon.MatchType.Default, MatchCommon.MatchType.LeagueMatch],
            new MatchResultStore().GetRangeResults(0, 9)!.Select(result => result.Type));
    }

    [Fact]
    public void A_tournament_has_one_sum_for_each_card()
    {
        var book = new CompetitionResultStore();
        for (int match = 0; match < 11; match++)
            book.AddResult(new() { CompetitionId = 1, MatchRecords = [Record(0, hits: 1, outs: 3, earned: 1), Record(1, hits: 2)] });
        book.AddResult(new() { CompetitionId = 1, MatchRecords = [Record(2, hits: 22, outs: 30)] });
        book.AddResult(new() { CompetitionId = 2, MatchRecords = [Record(1, hits: 5)] });

        book = new();
        Assert.Equal([11, 22, 22], book.GetResultWithId(1).Single().MatchRecords.Select(record => record.Hits));
        var sum = book.CharacterRecordSum(Girl(0), 1);
        // 11 matches with 3 outs are 33 outs, or 11 innings, and 11 earned runs make 11 * 9 / 11 =
        // 9.0. Innings are added one by one, so there are still nine.
        Assert.Equal((33, 9, 9.0), (sum.Outs, book.GetResultWithId(1)[0].MatchRecords[0].GetOutInInnings.Count, sum.ERA));

        Master.Character? Best(ClassUpExtraAnimationController.CharacterTitleType type) => book.SelectSpotlightCharacter(1, type);
        // Girls 1 and 2 both have 22 hits in 22 appearances, and the one who comes first in the
        // records wins.
        Assert.Same(Girl(1).CharacterMaster, Best(ClassUpExtraAnimationController.CharacterTitleType.Hit));
        Assert.Same(Girl(0).CharacterMaster, Best(ClassUpExtraAnimationController.CharacterTitleType.Era));     // ten innings aren't enough
        Assert.Null(Best(ClassUpExtraAnimationController.CharacterTitleType.HomeRun));

        // The list names the tournaments to keep, so 1 goes.
        book.ClearOldRecord([2]);
        Assert.Empty(new CompetitionResultStore().GetResultWithId(1));
    }
}
