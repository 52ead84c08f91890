/*
 * Lets a DailyPlayer live through as many game days as QUORVIN_DAYS says, one by default, and then
 * checks the error log, the size of the save and the memory. Play sets up an advanced school,
 * plays the modes that Today lists, looks into the open rooms and moves on to the next morning.
 * The two tests differ in whether the program is ended and restarted on the way.
 */
using System.Globalization;
using Quorvin.Model;
using Quorvin.Scene;
using static Quorvin.MatchRoadTests;

namespace Quorvin.Year;

/// A school that plays every mode each day, and opens every room. `.ci/month` runs it for longer.
public sealed class MonthTests
{
    /// <summary>
    /// Shifting by 20 counts in units of 1,048,576 bytes, so the limits are 4 MB for the save and
    /// 400 MB for memory.
    /// </summary>
    const int Rank = 30, LastOfTournament = 27, LargestSave = 4 << 20, MostMemory = 400 << 20;

    static readonly int Days = int.Parse(Environment.GetEnvironmentVariable("QUORVIN_DAYS") ?? "1", CultureInfo.InvariantCulture);

    internal static readonly string[] Rooms =
    [
        "gift", "mission", "growthmission", "trophy", "order", "tactic", "members", "team", "reserve", "lessons", "trust", "pairs", "album", "profilenotes",
        "memorialphoto", "story", "musicroom",
        "movieroom", "broadcast", "announcement", "comics", "records", "clubroom", "participation", "sisterschool", "items", "shop", "assortment", "other",
    ];

    /// The possible games of today, and the places after which each is over.
    static IEnumerable<string[]> Today()
    {
        // The first text is the path, the rest are the ends for Visit. The league has two, as it
        // can end in either place.
        yield return ["match/1001101/1001101101", "MatchResultScene"];
        yield return ["league", "LeagueMatchSkipResultDialog", "MatchResultScene"];
        if (TimeManager.Now.Day <= LastOfTournament) yield return ["competition", "MatchResultScene"];
        long now = TimeManager.ClientTimeStamp;
        if (EventRound.Nearest(WeeklyEvent.Ranking, now).IsOn(now) || EventRound.Nearest(WeeklyEvent.Scarecrow, now).IsOn(now))
            yield return ["ranking", "MatchResultScene"];
        yield return ["success/21", "SuccessResultScene"];
        yield return ["adventure", "MatchResultScene"];
        yield return ["gacha", "GachaResultScene"];
    }

    [Fact]
    public void A_school_plays_every_mode_each_day()
    {
        Play(killed: false);
        // Play has disposed the game by now, so this measures what is still held after a full
        // collection.
        Assert.InRange(GC.GetTotalMemory(forceFullCollection: true), 0, MostMemory);
    }

    [Fact]
    public void It_does_so_even_if_the_program_keeps_ending() => Play(killed: true);

    static void Play(bool killed)
    {
        using var game = AtHome();
        using var log = new LogLines(LogLevel.Error);
        foreach (var (record, members) in Workbench.Traveler.School) game.Become(record, members);
        // Comes after the school's records, so that this rank and stamina apply on top of them.
        game.Become("user", new { youthRank = Rank, act = 20_000 });
        game.Pass(new DateTime(2027, 3, 1, 12, 0, 0) - game.Host.World.Clock.GetLocalNow().DateTime);
        var player = new DailyPlayer(game);
        player.Restart();
        player.GoHome();
        for (int day = 1; day <= Days; day++)
        {
            // The list is fixed before the first game. Read lazily, it would check the clock
            // between games.
            foreach (var (number, mode) in Today().ToList().Index())
            {
                // The numbers start at 0, so on day 1 the program ends in game 3, on day 2 in
                // games 2 and 6. Over four days each position has its turn.
                if (killed && (day + number) % 4 == 0) player.DiesAt = mode[1];
                player.Visit(mode[0], mode[1..]);
            }
            // Without an errand the number is null and the path is just "townmap/".
            player.Look($"townmap/{DailyPlayer.Errand}", presses: 40);
            if (Player.TeamContest.Current is { InHolding: true }) player.Look(() => TeamContestScene.ChangeScene(), presses: 6);
            player.Look("drill", presses: 6);
            foreach (string room in Rooms.Where(room => Places.FindOpen(room) != null)) player.Look(room);
            player.ComeBackTomorrow(killed);
            if (Days > 1) Console.WriteLine($"day {day}: {GC.GetTotalMemory(false) >> 20} MB, {SizeOfSave >> 10} KB saved");
        }
        Assert.Empty(log.Lines);
        // The lower bound makes an empty save fail as well.
        Assert.InRange(SizeOfSave, 1, LargestSave);
    }

    static long SizeOfSave => new DirectoryInfo(DataFolder.Of("server")).EnumerateFiles().Sum(file => file.Length);
}
