using System.Globalization;
using Quorvin.Scene;
using Quorvin.Scene.MatchSetting;
using Quorvin.Scene.Stair;
using Quorvin.Title;

namespace Quorvin.Year;

/// Not a test: creates a school that a steady player would have after some days, for looking at the game. Run by `.ci/school`.
public sealed class SchoolTests
{
    const int TrainingDays = 5;

    static readonly DateTime FirstEvening = new(2027, 1, 2, 18, 0, 0);

    [Fact(Explicit = true)]
    public void A_school_of_some_days()
    {
        int days = int.Parse(Environment.GetEnvironmentVariable("SCHOOL_DAYS") ?? "7", CultureInfo.InvariantCulture);
        string folder = Path.Combine(Environment.GetEnvironmentVariable("SCHOOL_FOLDER") ?? Path.GetTempPath(), $"day{days + 1}");
        using var game = TestGame.New();
        game.Pass(FirstEvening - game.Host.World.Clock.GetLocalNow().DateTime);
        foreach (var station in new[] { typeof(TutorialCharacterGiftScene), typeof(StairStageDetailOverlayDialog) }) new Newcomer(game).GoTo(station);
        var (visitor, player) = (new DailyPlayer(game), new SteadyPlayer(game));
        var seen = new HashSet<string>();
        visitor.GoHome();
        MatchFocusSetting.FocusEnable = false;      // the player in this test can't play duels
        visitor.Visit("match/1001101/1001101101", nameof(MatchResultScene));
        for (int day = 1; day <= days; day++)
        {
            // While there is stamina.
            if (day % TrainingDays == 0 && Places.FindOpen("success") != null) visitor.Visit("success/21", nameof(SuccessResultScene));
            player.PlayDay();
            // Opens every room once, so that its first explanation is over.
            foreach (string room in MonthTests.Rooms.Where(room => Places.FindOpen(room) != null && seen.Add(room))) visitor.Look(room);
            Console.WriteLine($"day {day}: {player.Standing}");
            if (day < days) visitor.ComeBackTomorrow(restarts: true);
        }
        MatchFocusSetting.FocusEnable = true;
        PrefUtil.Save();
        game.Server.Dispose();
        if (Directory.Exists(folder)) Directory.Delete(folder, true);
        Copy(new(DataFolder.Root), folder);
    }

    static void Copy(DirectoryInfo from, string to)
    {
        Directory.CreateDirectory(to);
        foreach (var file in from.GetFiles().Where(file => file.Extension != ".lock")) file.CopyTo(Path.Combine(to, file.Name));
        foreach (var inner in from.GetDirectories()) Copy(inner, Path.Combine(to, inner.Name));
    }
}
