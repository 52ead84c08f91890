/*
 * Runs the tool that the first word of the command line names. Options that begin with two dashes
 * are read first, as they set the language, the window sizes and the starting time. The switch
 * then matches the remaining words by their number and their fixed words, and its cases return the
 * exit code: 0 or what the tool reports. A missing screen or file, or a layout error, gives 1, and
 * a command that matches no case prints the help and gives 2.
 */
using System.Globalization;
using Quorvin.Card;
using Quorvin.Engine;
using Quorvin.GUI;
using Quorvin.LocalServer;
using Quorvin.Model;
using Quorvin.Workbench;
using Quorvin.Workbench.Baseball;
using Quorvin.Workbench.Training;

DataFolder.Root = Path.Combine(Path.GetTempPath(), "quorvin-workbench");       // the data of a real player must not change
// Also names the folder of the downloaded assets, which goes before the other sources.
string language = args.Contains("--english") ? "en" : "ja";
CultureInfo.CurrentUICulture = CultureInfo.GetCultureInfo(language);
if (language == "en") Localize.I.SetLanguage("English");
// The assets that the game downloads.
ContentFiles.Sources = ContentFiles.Sources.Insert(0, new ContentFolder(Path.Combine(GameServer.FindAssets(), language, "data")));
// The 9 cuts off the text of the option itself. 1280x720,960x600 gives two windows, and a height
// that is left out becomes 0.
if (args.FirstOrDefault(a => a.StartsWith("--window=")) is { } windows)
    SizedHost.Windows =
        [.. windows[9..].Split(',').Select(window => window.Split('x')).Select(sides => ((float)NumberAt(sides, 0, 0), (float)NumberAt(sides, 1, 0)))];
// Without an offset the time counts as UTC, whatever the time zone of the machine.
if (args.FirstOrDefault(a => a.StartsWith("--at=")) is { } moment)
    SizedHost.Start = DateTimeOffset.Parse(moment[5..], CultureInfo.InvariantCulture, DateTimeStyles.AssumeUniversal);
try
{
    // Options may stand anywhere between the words, as they are dropped here. --all stays, because
    // the drama command matches it as a word.
    switch (args.Where(a => !a.StartsWith("--") || a == "--all").ToArray())
    {
        case ["picture", var name, var file, .. var taps]: Stage.Draw(name, file, taps); return 0;
        // Without a tap the guard fails, and the help is printed.
        case ["film", var name, var folder, var seconds, .. var taps] when taps.Length > 0:
            Stage.Film(name, folder, float.Parse(seconds, CultureInfo.InvariantCulture), taps);
            return 0;
        // NumberAt gets a list of one here just for its parsing, so the 0 is never used.
        case ["cards", var file, var width]: Gallery.DrawPlayers(file, NumberAt([width], 0, 0), CardView.Card); return 0;
        // Must stand before the case with var view, which matches as many words and would look for
        // Training among the names of CardView.
        case ["cards", var file, var width, "Training"]: Gallery.DrawTraining(file, NumberAt([width], 0, 0)); return 0;
        case ["cards", var file, var width, var view]: Gallery.DrawPlayers(file, NumberAt([width], 0, 0), Enum.Parse<CardView>(view)); return 0;
        case ["cards", var file, var width, var view, var rarity]:
            Gallery.DrawPlayers(file, NumberAt([width], 0, 0), Enum.Parse<CardView>(view), Enum.Parse<RarityEnum>(rarity));
            return 0;
        case ["dialogs", var school, var folder, .. var names]: DialogSheets.Draw(school, folder, names); return 0;
        case ["show", var name]: Show.Run(name); return 0;
        case ["practice"]: PracticeGround.Open(); return 0;
        case ["laps", var count]: Laps.Play(int.Parse(count, CultureInfo.InvariantCulture)); return 0;
        // Limits the exit code: a result of 5 becomes 1, and 0 stays 0. This case must come before
        // the one with var name, which would take --all for a story.
        case ["drama", "--all"]: return Math.Min(1, Dramas.All());
        case ["drama", var name]: Dramas.Play(name); return 0;
        case ["drama", var name, var folder]: Dramas.Draw(name, folder); return 0;
        case ["skit", var name]: Skits.Play(name); return 0;
        case ["skit", var name, var folder]: Skits.Draw(name, folder); return 0;
        // Numbers left out become 1, 1 and 2, so match 7 calls Print(7, 1, 2). A fourth number
        // leads to the help.
        case ["match", .. var numbers] when numbers.Length <= 3:
            return PlayByPlay.Print(NumberAt(numbers, 0, 1), NumberAt(numbers, 1, 1), NumberAt(numbers, 2, 2));
        // The speed is the second word after the folder, so it can't be given without a name.
        case ["cutins", var folder, .. var names]: new CutIns(folder, names.FirstOrDefault(""), NumberAt(names, 1, 0)).Draw(); return 0;
        case ["duels", var folder, .. var names]: new Duels(folder, names.FirstOrDefault("")).Draw(); return 0;
        case ["orders", var count]: return Moments.Print(int.Parse(count, CultureInfo.InvariantCulture));
        // Steps and orders come in pairs, so an odd count of numbers leads to the help.
        case ["lessons", .. var given] when given.Length % 2 == 0: return LessonOrders.Print([.. given.Select((_, i) => NumberAt(given, i, 0))]);
        // The word all is taken out before the number is read, so it may stand on either side:
        // choices 20 all 5 and choices 20 5 all do the same.
        case ["choices", var count, .. var rest]: return Choices.Print(int.Parse(count, CultureInfo.InvariantCulture),
            isDetailed: rest.Contains("all"), NumberAt([.. rest.Where(word => word != "all")], 0, 0));
        case ["grid", var count]: return GridTrials.Print(int.Parse(count, CultureInfo.InvariantCulture));
        case ["forecasts", var count]: return Forecasts.Print(int.Parse(count, CultureInfo.InvariantCulture));
        case ["gains", var count, .. var rest]: return Gains.Print(int.Parse(count, CultureInfo.InvariantCulture), NumberAt(rest, 0, 1), rest.Contains("last"));
        case ["skills"]: return SkillTrials.Print();
        case ["chances", var rival, var count, .. var share] when share.Length <= 1:
            // Reads until the input ends, with one team on a line, and drops empty lines. Typed by
            // hand, the list must be closed with an end of input before the matches start.
            string[] teams = Console.In.ReadToEnd().Split('\n', StringSplitOptions.RemoveEmptyEntries);
            return Chances.Print(NumberAt([rival], 0, 0), NumberAt([count], 0, 0),
                double.Parse(share.FirstOrDefault("0"), CultureInfo.InvariantCulture), teams);
        case ["figures", var count]: return Figures.Print(int.Parse(count, CultureInfo.InvariantCulture));
        case ["training", var count, .. var story]: return Runs.Print(int.Parse(count, CultureInfo.InvariantCulture), NumberAt(story, 0, 0));
        // Print splits the count between two ways to play, so 200 means 100 journeys with each.
        case ["journeys", var count]: return JourneyTrials.Print(int.Parse(count, CultureInfo.InvariantCulture));
        // With a further word, both commands first go to AsPlayed with all arguments, options
        // included. Where AsPlayed.IsOn holds, the guard fails and the cases below take over, so
        // this one must stand before them. Plain bench has no second word and goes straight to
        // Bench.All.
        case ["bench" or "hands", _, ..] when !AsPlayed.IsOn: return AsPlayed.Run(args);
        // Without a seed, one below 10000 is drawn at random, so that runs differ.
        case ["hands", var minutes, .. var seed]:
            return Hands.Run(double.Parse(minutes, CultureInfo.InvariantCulture), NumberAt(seed, 0, Random.Shared.Next(10_000)));
        case ["bench"]: return Bench.All();
        case ["bench", var name, var seconds]: return Bench.Run(name, double.Parse(seconds, CultureInfo.InvariantCulture));
    }
}
catch (Exception e) when (e.GetBaseException() is NoScreenException or FileNotFoundException or LayoutException)
{
    // The cause may be wrapped in other exceptions, so the innermost one is tested and its message
    // printed. Other kinds, such as the FormatException of a word that should be a number, are not
    // caught here.
    Console.Error.WriteLine(e.GetBaseException().Message);
    return 1;
}
// Reached when no case matches. The commands are listed by hand, so a new case needs its line
// here, while Exhibits.Help supplies the names of the exhibits.
Console.WriteLine("""
    picture NAME FILE.png [BUTTON...]   draws a layout such as Common/PrimaryButton or Scene/Gift, after taps on the named buttons;
                                        a number among them waits that many seconds, a file's name draws what is there so far
    film NAME FOLDER SECONDS BUTTON...  the same, with ten small pictures for each second after the last tap
    cards FILE.png WIDTH [VIEW [SSR]]   draws the pictures of all cards, or from that rarity on, on one sheet: "Card", "Head" or "Wide"; or "Training", those of the story training
    dialogs SCHOOL FOLDER [NAME...]     draws all dialogs, or those with such names, with what the school in that data folder can fill them with; nine on a sheet
    show NAME                           shows it in a window and follows its files while they are edited
    practice                            plays the game with a neighbor who always has time for a practice match
    laps COUNT                          lets so many matches play themselves, and prints how much memory they take
    drama NAME [FOLDER]                 plays a story such as ep201_first_game, or writes a picture of each of its lines
    drama --all                         plays every story to its end without a window, with every answer
    skit NUMBER [FOLDER]                the same for the small talk in town, and that of the journey: 7, OA_2
    match [SEED [SCHOOL [RIVAL]]]       tells one match, play by play
    cutins FOLDER [NAME [SPEED]]        draws what is seen between the plays of a match, moment by moment; or a play on the field: grounder, fly, catch, praised, single, double, triple, homer, big-homer, rival-homer, rival-run, strikeout, two-outs, stranded, force, at-home, error, run, run-on-out, steal, own-steal, bunt, squeeze, short-fly, held, last-out, own-last-out, walk-off-hit; 0 is the slowest speed
    duels FOLDER [NAME]                 draws a duel from both sides and with every hand, and the scenes about its batted balls
    figures COUNT                       plays many matches and prints what they come to
    chances RIVAL COUNT [SHARE]         plays so many matches against that school with each team that `content/tools/economy.py --team` writes. With 0.95 it has trained up to that share of the team
    orders COUNT                        tries every order in a moment that suits it: the chance of a run without and with it
    choices COUNT [all] [ORDER]         plays so many matches as a skipper is asked in them, and prints where no order is simply the best; with all each choice;
                                        with the group of an order as if the scouting notes named it
    lessons [STEP ORDER...]             prints what each order would bring at each step of the first match, after those orders
    grid COUNT                          compares what is expected of the at-bats of many matches with what comes
    forecasts COUNT                     compares how likely orders call a run with how often it comes, against weaker, equal and stronger sides
    gains COUNT [SEED] [last]           compares what the cards say an order gains with what it does when the half is played on many times; with last in close last innings
    skills                              tries every skill in a moment that triggers it, and prints those that fail
    training COUNT [STORY]              lets players of every kind play so many runs of each training story, and prints how far they get
    journeys COUNT                      lets a school of rank 26 make so many journeys, and prints how far it comes
    hands MINUTES [SEED]                presses at random in all modes, and prints where the game hangs or stumbles and what memory it takes
    bench [NAME SECONDS]                prints frame times, allocation and start-up time; without a name of some typical screens

    --english                           in English instead of Japanese
    --window=1520x800                   pictures as a window of that size shows them; 1280x720,960x600 draws one of each
    --at=2027-01-09T17:40               pictures of that day and hour, which also decide the season

    These have names of their own, for `picture "NAME ..."`, `film` and `show`. Some need a few seconds,
    for which `picture` and `film` wait unless a number comes first:

    """ + "\n" + Exhibits.Help);
// Tells a command that wasn't understood from one that failed with 1.
return 2;

// A place past the end gives the value of otherwise; a word that is there but isn't a whole number
// throws.
static int NumberAt(string[] numbers, int place, int otherwise) => place < numbers.Length ? int.Parse(numbers[place], CultureInfo.InvariantCulture) : otherwise;
