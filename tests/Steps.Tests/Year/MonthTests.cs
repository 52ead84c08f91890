using System.Diagnostics;
using System.Globalization;
using Quorvin.Model;
using static Quorvin.MatchRoadTests;

namespace Quorvin.Year;

/// A school that plays every mode each day. QUORVIN_DAYS says for how long; <c>.ci/month</c> sets it.
public sealed class MonthTests
{
    const int Rank = 30, LastOfTournament = 27;

    static readonly int Days = int.Parse(Environment.GetEnvironmentVariable("QUORVIN_DAYS") ?? "1", CultureInfo.InvariantCulture);

    static readonly string[] Rooms =
    [
        "gift", "mission", "growthmission", "trophy", "order", "tactic", "members", "team", "reserve", "lessons", "trust", "pairs", "album", "profilenotes", "memorialphoto", "story", "musicroom",
        "movieroom", "broadcast", "announcement", "comics", "records", "clubroom", "participation", "sisterschool", "items", "shop", "assortment", "other",
    ];

    /// What there is to play today, and the place after which it is over.
    static IEnumerable<(string Path, string End)> Today()
    {
        yield return ("match/1001101/1001101101", "MatchResultScene");
        yield return ("league", "LeagueMatchSkipResultDialog");
        if (TimeManager.Now.Day <= LastOfTournament) yield return ("competition", "MatchResultScene");
        long now = World.Current.Clock.GetUtcNow().ToUnixTimeSeconds();
        if (EventRound.Nearest(WeeklyEvent.Ranking, now).IsOn(now) || EventRound.Nearest(WeeklyEvent.Scarecrow, now).IsOn(now)) yield return ("ranking", "MatchResultScene");
        yield return ("success/21", "SuccessResultScene");
        yield return ("adventure", "MatchResultScene");
        if (DailyPlayer.Errand is { } spot) yield return ($"townmap/{spot}", "QuestRewardDialog");
        yield return ("gacha", "GachaResultScene");
    }

    [Theory, InlineData(false), InlineData(true)]
    public void A_school_plays_every_mode_each_day(bool killed)
    {
        using var game = AtHome();
        using var log = new LogLines(LogLevel.Error);
        foreach (var (record, members) in Workbench.Traveller.School) game.Become(record, members);
        game.Become("user", new { youthRank = Rank });
        game.Pass(new DateTime(2027, 3, 1, 12, 0, 0) - game.Host.World.Clock.GetLocalNow().DateTime);
        var player = new DailyPlayer(game);
        var clock = Stopwatch.StartNew();
        for (int day = 1; day <= Days; day++)
        {
            game.Become("user", new { act = 500 });
            player.Restart();
            player.GoHome();
            foreach (var (i, (path, end)) in Today().Index())
            {
                if (killed && (day + i) % 4 == 0) player.DiesAt = end;
                Try(() => player.Visit(path, end), $"day {day}, {path}", clock);
            }
            foreach (string room in Rooms.Where(room => Places.FindOpen(room) != null)) Try(() => player.Look(room), $"day {day}, {room}", clock);
            player.ComeBackTomorrow(killed || day % 3 == 0);
        }
        Assert.Empty(log.Lines);
    }

    static void Try(Action visit, string what, Stopwatch clock)
    {
        if (Environment.GetEnvironmentVariable("X") is { } x && !what.Contains(x)) return;
        var begin = clock.Elapsed;
        string result = "";
        try { visit(); }
        catch (Exception e) { result = string.Join("\n    ", e.ToString().Split('\n').Take(9)); }
        if (result != "" || Days > 1) Console.Error.WriteLine($"{what}: {(clock.Elapsed - begin).TotalSeconds:0.0} s {result}");
    }
}
