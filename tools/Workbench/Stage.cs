using System.Collections;
using System.Globalization;
using Quorvin.Engine;
using Quorvin.GUI;
using Quorvin.Scene.MatchSetting;
using Quorvin.Workbench.Baseball;
using Quorvin.Workbench.Training;

namespace Quorvin.Workbench;

/// Brings a layout to life by its name.
static class Stage
{
    /// Screens of a game with a server and a ready school; what follows the name says which.
    static readonly Dictionary<string, Func<string, bool, IEnumerator>> Visits = new()
    {
        ["Away"] = (state, _) => AwayPractice.Enter(state),
        ["Batting"] = (game, _) => BattingCage.Enter(game),
        ["Bonds"] = (level, _) => BondBoard.Enter(Number(level)),
        ["BoxScore"] = (_, _) => RecordRoom.ShowBoxScore(),
        ["Club"] = (view, _) => Club.Enter(view),
        ["Details"] = (card, _) => Details.Enter(card),
        ["Journey"] = (map, _) => JourneyMap.Enter(Number(map)),
        ["Meeting"] = (rival, _) => Endings.Meet(Number(rival)),
        ["Newcomers"] = (theme, _) => Newcomers.Enter(Number(theme)),
        ["Pairs"] = (page, _) => PairAlbum.Enter(page),
        ["Photos"] = (amount, _) => PhotoWall.Enter(Number(amount)),
        ["Records"] = (_, _) => RecordRoom.Enter(),
        ["Report"] = (rival, _) => Endings.Report(Number(rival)),
        ["Result"] = (ending, _) => Endings.Enter(ending),
        ["Scouted"] = ScoutShow.Enter,
        ["Stages"] = (won, _) => StageMap.Enter(Number(won)),
        ["Stamps"] = (panel, _) => Stamps.Enter(Number(panel)),
        ["Steps"] = (open, _) => YearMap.Enter(Number(open)),
        ["Training"] = CardTable.Enter,
        ["Trust"] = (girl, _) => TrustRoad.Enter(Number(girl)),
    };

    /// Ten pictures for each second that follows the last tap.
    public static void Film(string name, string folder, float seconds, string[] taps)
    {
        var host = Play(name, taps[..^1]);
        Directory.CreateDirectory(folder);
        host.Tap(taps[^1]);
        for (int i = 0; i < seconds * 10; i++)
        {
            host.SavePicture(Path.Combine(folder, $"{i:D3}.png"), 0.5f);
            host.Step(6);
        }
    }

    public static void Draw(string name, string file, string[] taps) => Play(name, taps).SavePicture(file);

    static TestHost Play(string name, string[] taps)
    {
        var host = SizedHost.New();
        Open(name);
        host.Seconds(1);
        foreach (var tap in taps)
        {
            if (tap.EndsWith(".png")) host.SavePicture(tap);
            else if (float.TryParse(tap, CultureInfo.InvariantCulture, out float seconds)) host.Seconds(seconds);
            else
            {
                host.Tap(tap);
                host.Seconds(1);
            }
        }
        return host;
    }

    /// A screen as it is; anything else in the middle of a plain one. A story can read itself, and a match play without stops.
    public static void Open(string name, bool readsItself = false)
    {
        // Only scenes start the game, which would do it.
        if (CultureInfo.CurrentUICulture.TwoLetterISOLanguageName == "en") Localize.I.SetLanguage("English");
        if (name.StartsWith("Drama/"))
        {
            Dramas.Open(name["Drama/".Length..], new() { IsInProcess = readsItself });
            return;
        }
        if (name.Split(' ') is ["Match", .. var numbers])
        {
            int At(int place, int otherwise) => place < numbers.Length ? int.Parse(numbers[place], CultureInfo.InvariantCulture) : otherwise;
            Ballgame.Open(At(0, 1), At(1, 1), At(2, 2), At(3, 1), At(4, 1));
            if (readsItself) (Match.Context.GameData!.stopSetting.SimpleStopTiming, MatchFocusSetting.FocusEnable) = (SimpleStopTiming.NoStop, false);
            return;
        }
        if (name.Split(' ') is ["Album", var girl])
        {
            World.Current.Sequences.Run(Album.Enter(Number(girl)));
            return;
        }
        if (name.StartsWith("Town "))
        {
            World.Current.Sequences.Run(TownSheet.Enter(name["Town ".Length..]));
            return;
        }
        if (name.StartsWith("Event "))
        {
            World.Current.Sequences.Run(EventWeek.Enter(name["Event ".Length..]));
            return;
        }
        if (name.Split(' ') is ["Fields", var level, .. var minutes])
        {
            World.Current.Sequences.Run(PracticeFields.Enter(Number(level), minutes is [var past] ? Number(past) : 0));
            return;
        }
        if (name.Split(' ') is ["League", var set, .. var played])
        {
            World.Current.Sequences.Run(LeagueSet.Enter(Number(set), played is [var matches] ? Number(matches) : null));
            return;
        }
        if (name.Split(' ') is ["Tournament", var day, .. var won])
        {
            World.Current.Sequences.Run(TournamentMonth.Enter(Number(day), won is [var reached] ? Number(reached) : null));
            return;
        }
        if (name.Split(' ') is ["Memories", var place])
        {
            World.Current.Sequences.Run(Memories.Enter(place));
            return;
        }
        if (name.Split(' ') is ["Home", var rank])
        {
            World.Current.Sequences.Run(HomeSheet.Enter(Number(rank)));
            return;
        }
        if (name.Split(' ') is ["Run", var story])
        {
            World.Current.Sequences.Run(CardTable.Begin(Number(story)));
            return;
        }
        if (Visits.TryGetValue(name.Split(' ')[0], out var visit))
        {
            Foyer.Serve();
            World.Current.Start("Foyer");
            World.Current.Sequences.Run(visit(name[(name.IndexOf(' ') + 1)..], readsItself));
            return;
        }
        if (name.Split(' ') is ["Rank", var points])
        {
            RankSheet.Open(int.Parse(points, CultureInfo.InvariantCulture));
            return;
        }
        if (name == "Cards") CardSheet.Open();
        if (name == "Members") CardSheet.OpenList();
        if (name == "Marks") MarkSheet.Open();
        if (name == "LineUp") LineUpSheet.Open();
        if (name == "Tactics") TacticsBoard.Show();
        if (name == "Circles") CircleSheet.Open();
        if (name == "Crests") CrestRing.Open();
        if (name is "Cards" or "Members" or "Marks" or "LineUp" or "Tactics" or "Circles" or "Crests") return;
        if (name.StartsWith("Scene/"))
        {
            World.Current.Start(name["Scene/".Length..]);
            return;
        }
        var canvas = Layouts.Parse("""<Canvas><Shape fill="gradient.skyBackdrop" target="false" fillsWindow="true" /></Canvas>""").Copy();
        var shown = Layouts.Get(name).Copy(canvas);
        if (shown.Rect.AnchorMin == shown.Rect.AnchorMax) shown.Rect.ScreenPosition = Screen.Size / 2;
    }

    static int Number(string text) => int.Parse(text, CultureInfo.InvariantCulture);
}
