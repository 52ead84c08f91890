/*
 * Finds an exhibit by the first word of a name and opens it with the remaining words as
 * parameters. One table holds the exhibits, and Help, SecondsOf and Open read it, so a new row
 * reaches them without further changes. Most rows come from three helpers: Sheet calls its action
 * at once, Screen first starts the empty foyer and continues in a sequence, and School runs the
 * given sequence without the foyer. Number, Second and Numbers turn the parameter text into
 * integers and differ in what they give for a missing one.
 */
using System.Collections;
using System.Globalization;
using Quorvin.Dialog;
using Quorvin.Engine;
using Quorvin.Manager;
using Quorvin.Scene.MatchConfirmation;
using Quorvin.Scene.MatchSetting;
using Quorvin.Workbench.Baseball;
using Quorvin.Workbench.Training;

namespace Quorvin.Workbench;

/// The named exhibits of the workbench, in addition to layouts. A screen that needs more data than the standard school registers itself here.
static class Exhibits
{
    /// The words after the name are its parameters. Stories can play automatically, and matches without stops.
    delegate void Opening(string which, bool playsItself);

    /// <param name="Usage">The name and its parameters, in capitals.</param>
    /// <param name="Seconds">The time until everything is visible; 0 when it is at once.</param>
    sealed record Exhibit(string Usage, int Seconds, string About, Opening Open)
    {
        /// <summary>
        /// Takes the first word, so "Rank POINTS" is found as "Rank". Usage therefore has to begin
        /// with the name, and of two rows with the same name only the first would be found.
        /// </summary>
        public string Name => Usage.Split(' ')[0];
    }

    /// <summary>
    /// A row only stores a delegate; nothing is opened until Open calls it. Help sorts by name, so
    /// the order here is free. The overload of Screen follows from what the given method returns
    /// and takes: a void method runs once, while one that returns an IEnumerator is handed to the
    /// sequence runner.
    /// </summary>
    static readonly Exhibit[] All =
    [
        // Parts of screens, with a school that exists only in the game.
        Sheet("Cards", "the card of a member in all its states", _ => CardSheet.Open()),
        Sheet("Circles", "circles of friends, two of them in the team", _ => CircleSheet.Open()),
        Sheet("Crests", "a full ring of crests", _ => CrestRing.Open()),
        Sheet("LineUp", "a drag over the field", _ => LineUpSheet.Open()),
        Sheet("Marks", "all small marks", _ => MarkSheet.Open()),
        Sheet("Members", "a long list of cards", _ => CardSheet.OpenList()),
        Sheet("Rank POINTS", "a team that rises to so many points", points => RankSheet.Open(Number(points))),
        Sheet("Rewards AMOUNT [LOOK]", "so many of them received, also in a Letter, by the League, for a Promotion or for an Errand", RewardSheet.Open),
        Sheet("Tactics", "the board of a school half way", _ => TacticsBoard.Show()),
        new("Duel [BALL]", 0, "a duel that plays itself, or a batted ball such as HomeRunConfirmedDrop", (ball, _) => Duels.Open(ball)),
        new("Match [SEED SCHOOL RIVAL ...]", 0,
            "a match on its screen, also with the numbers of stadium and weather; one that was broken off goes on", OpenMatch),
        new("TieBreak [SEED SCHOOL RIVAL]", 0, "a match from the last out of the ninth inning on, which ends tied",
            (which, _) => OpenMatch(which, playsItself: false, isTied: true)),

        // Screens of such a school.
        Screen("Awakening CARD [Result]", "a card awakens, or what has come of it", AwakeningShow.Enter),
        Screen("Away STATE", "away practice", AwayPractice.Enter),
        Screen("Batting GIRL [Auto]", "the batting center; with Auto she hits every ball", BattingCage.Enter),
        Screen("Bonds LEVEL", "the bonds of a girl whose first one has that level", level => BondBoard.Enter(Number(level))),
        Screen("BoxScore", "the box score of a match", _ => RecordRoom.ShowBoxScore()),
        Screen("Club VIEW", "the club room: Menu, ShowStatus and others; Titles are all titles, Team is the team's menu", Club.Enter),
        Screen("Details CARD", "all about a card", Details.Enter),
        Screen("FirstVictory", "how the first match of a school ends", _ => Endings.ShowFirst()),
        Screen("Help PAGE", "that page of help, such as 4", page => GuideDialog.Open($"help/{page}")),
        Screen("Journey NUMBER", "one of the journey's three maps", map => JourneyMap.Enter(Number(map))),
        Screen("Meeting RIVAL", "the screen before a match", rival => Endings.Meet(Number(rival))),
        Screen("Newcomers THEME", "the girls of a scouting theme introduce themselves", theme => Newcomers.Enter(Number(theme))),
        Screen("Pairs PAGE", "All is the album of all pairs, Page that of two girls", PairAlbum.Enter),
        Screen("Photos AMOUNT", "a school that has so many photos", amount => PhotoWall.Enter(Number(amount))),
        Screen("Records", "the sums of some matches", _ => RecordRoom.Enter()),
        Screen("Report RIVAL", "what the scout says of her school", rival => Endings.Report(Number(rival))),
        Screen("Rival SCHOOL", "all about the captain of that school", school => Details.EnterRival(Number(school))),
        Screen("Result NAME", "the result of a match, such as main; a wrong name lists all", Endings.Enter),
        Screen("Scouted CARDS", "these cards are scouted; commas between their ids", ScoutShow.Enter),
        Screen("Stages NUMBER", "the map of the first chapter with so many games won", won => StageMap.Enter(Number(won))),
        Screen("Stamps PANEL", "the stamp card on which that panel is due", panel => Stamps.Enter(Number(panel))),
        Screen("Steps NUMBER", "the map of the year with so many chapters open", open => YearMap.Enter(Number(open))),
        Screen("Training STATE",
            "the card table after so many hands, or with a Special practice, the Entry of one, a Task, Homework or an Action; Match is the run's last",
            CardTable.Enter, seconds: 5),
        Screen("Trust GIRL", "her trust board", girl => TrustRoad.Enter(Number(girl))),

        // Screens of a school with a server.
        School("Album GIRL", 6, "her page; 0 are all girls, -1 the notes about them", girl => Album.Enter(Number(girl))),
        School("Event NAME HOUR [Page]", 20, "home, or the event's page, at that hour of its week: Ranking, Collecting, Scarecrow, Contest", EventWeek.Enter),
        School("Fields LEVEL [MINUTES]", 14, "the practice grounds, with drills that began so long ago",
            which => PracticeFields.Enter(Number(which, 0), Numbers(which).ElementAtOrDefault(1))),
        School("Home RANK", 14, "home as if all modes opened at that rank; with 1 all that can be on hangs there", rank => HomeSheet.Enter(Number(rank))),
        School("League SET [MATCHES]", 14, "that set after so many matches; without a number before its draw",
            which => LeagueSet.Enter(Number(which, 0), Second(which))),
        School("Place PLACE", 14, "any place by its name in links, such as menu or story, in a school that has seen everything", Memories.Enter),
        School("Run STORY [VIEW]", 14, "a run of the story training from its first day, such as 21; with Section, Skills or Result it is played up to there",
            CardTable.Begin),
        School("Saved FOLDER [PLACE]", 30, "a place, as in links, in a copy of the school whose data lies in that folder", SavedSchool.Enter),
        School("Stories STORY", 22, "the choice of a training story in a school that knows them all, such as 21", story => StoryChoice.Enter(Number(story))),
        School("Supplies GIRL", 14, "the training of the card with that number in the school, with all kinds of supplies; 0 is the first training",
            girl => SupplyRoom.Enter(Number(girl))),
        School("Tournament DAY [POINTS]", 16, "the tournament on that day of a month; without points before the school enters",
            which => TournamentMonth.Enter(Number(which, 0), Second(which))),
        School("Town PLACE [MINUTE]", 6, "a place in town at that minute of the hour; 0 is the map", TownSheet.Enter),
    ];

    /// One line for each exhibit.
    public static string Help => string.Join('\n', All.OrderBy(exhibit => exhibit.Name, StringComparer.Ordinal)
        .Select(exhibit => $"{exhibit.Usage,-35} {exhibit.About}{(exhibit.Seconds == 0 ? "" : $" ({exhibit.Seconds} seconds)")}"));

    /// The seconds until everything is visible.
    public static int SecondsOf(string name) => Array.Find(All, exhibit => exhibit.Name == name.Split(' ')[0])?.Seconds ?? 0;

    /// False when there is no exhibit with that name.
    public static bool Open(string name, bool playsItself)
    {
        // Cuts only at the first space, so "Training Task 3" becomes "Training" and "Task 3", and
        // each exhibit splits the rest in its own way.
        string[] words = name.Split(' ', 2);
        // The comparison respects case, so "rank" doesn't find "Rank". False means only that the
        // name is unknown, and nothing has been started by then; an exception from an exhibit goes
        // on to the caller.
        if (Array.Find(All, exhibit => exhibit.Name == words[0]) is not { } found) return false;
        // Without parameters the exhibit gets an empty text, not null, from which Number makes 0.
        found.Open(words.ElementAtOrDefault(1) ?? "", playsItself);
        return true;
    }

    /// <summary>
    /// The action runs within the call to Open, with no foyer and no sequence around it, so it has
    /// to start by itself whatever it needs. The wish to play automatically is dropped.
    /// </summary>
    static Exhibit Sheet(string usage, string about, Action<string> open) => new(usage, 0, about, (which, _) => open(which));

    /// <summary>
    /// Turns an action that is done at once into the form with a sequence, so that it too waits for
    /// the foyer.
    /// </summary>
    static Exhibit Screen(string usage, string about, Action<string> enter) => Screen(usage, about, (which, _) =>
    {
        enter(which);
        // There is nothing left to wait for. FromFoyer yields this null as its last value, just as
        // it does when it waits for a scene.
        return null;
    });

    /// <summary>
    /// For screens that have no use for playing automatically; the flag ends here.
    /// </summary>
    static Exhibit Screen(string usage, string about, Func<string, IEnumerator> enter) => Screen(usage, about, (which, _) => enter(which));

    /// <summary>
    /// The other two overloads end here, and only this one accepts a number of seconds; theirs stay
    /// at 0.
    /// </summary>
    static Exhibit Screen(string usage, string about, Func<string, bool, IEnumerator?> enter, int seconds = 0) =>
        new(usage, seconds, about, (which, playsItself) =>
        {
            // The layout of the foyer has to be among the content sources before the scene of that
            // name starts.
            Foyer.Serve();
            World.Current.Start("Foyer");
            // The call is wrapped in a lambda, so that the screen is entered only once the foyer
            // stands. Calling enter directly here would run its first part too early.
            World.Current.Sequences.Run(FromFoyer(() => enter(which, playsItself)));
        });

    /// <summary>
    /// Waits until the scene manager has a first entry in its history, which is the sign that the
    /// foyer has arrived, and then enters the real screen.
    /// </summary>
    static IEnumerator FromFoyer(Func<IEnumerator?> enter)
    {
        while (SceneManager.I.History.Count == 0) yield return null;
        // One more step, so that the screen isn't entered in the same step in which the foyer was
        // first seen in the history.
        yield return null;
        // Only here is enter called. The sequence that it returns is yielded as a whole, for the
        // runner to carry out.
        yield return enter();
    }

    /// <summary>
    /// World.Current has to exist already, since it is read before enter is called. An iterator
    /// method does nothing until the runner advances it, but a plain method that returns a
    /// sequence, such as EventWeek.Enter, does its work right here.
    /// </summary>
    static Exhibit School(string usage, int seconds, string about, Func<string, IEnumerator> enter) =>
        new(usage, seconds, about, (which, _) => World.Current.Sequences.Run(enter(which)));

    /// <summary>
    /// Has the shape of an Opening, so that the row for Match can name it directly; TieBreak calls
    /// the longer form with isTied.
    /// </summary>
    static void OpenMatch(string which, bool playsItself) => OpenMatch(which, playsItself, isTied: false);

    /// <summary>
    /// The numbers count by position: seed, school, rival, then two more. "7 3 5" opens with 7, 3,
    /// 5, 1, 1, and an empty text with 0, 1, 2, 1, 1.
    /// </summary>
    static void OpenMatch(string which, bool playsItself, bool isTied)
    {
        int[] numbers = Numbers(which);
        if (playsItself) MatchRestoreManager.DeletedAllBackup();       // otherwise the next measurement would resume this match
        Ballgame.Open(At(0, 1), At(1, 1), At(2, 2), At(3, 1), At(4, 1), isTied);
        // Has to follow Ballgame.Open, because it changes the data of the match, which must exist
        // by then.
        if (playsItself) (Match.Context.GameData!.stopSetting.SimpleStopTiming, MatchFocusSetting.FocusEnable) = (SimpleStopTiming.NoStop, false);

        // Unlike Number, it tells a missing number from a zero: a 0 that was typed is kept, and
        // only a missing one is replaced.
        int At(int place, int otherwise) => place < numbers.Length ? numbers[place] : otherwise;
    }

    /// <summary>
    /// Gives 0 when there is no number at that place, so "14 3" gives 3 for place 1 and 0 for place
    /// 2. All words are parsed, not just the wanted one, so a word that isn't an integer throws
    /// wherever it stands.
    /// </summary>
    public static int Number(string text, int place = 0) => Numbers(text).ElementAtOrDefault(place);
    /// <summary>
    /// Null instead of 0 when there are fewer than two numbers, so that "2" and "2 0" remain
    /// different for the league and the tournament.
    /// </summary>
    static int? Second(string text) => Numbers(text) is [_, var second, ..] ? second : null;
    /// <summary>
    /// Extra spaces are ignored and an empty text gives an empty array. A word that isn't an
    /// integer throws a FormatException.
    /// </summary>
    static int[] Numbers(string text) =>
        [.. text.Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(part => int.Parse(part, CultureInfo.InvariantCulture))];
}
