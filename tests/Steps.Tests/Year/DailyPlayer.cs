/*
 * Plays the running test game through its screens, as a person would, by looking at what is in
 * front and pressing something that may lead on. Visit and Look start from the home screen with a
 * path, use Press for the steps, and end in GoHome. Press plays matches, card hands and the
 * adventure map in their own ways and takes the next button from ways.txt elsewhere. The road
 * records the places passed in a visit, while the turn of the buttons is kept for the player's
 * whole life. When nothing helps, DeadEnd saves a picture and makes the exception that ends the
 * run.
 */
using Quorvin.Scene;
using Quorvin.SuccessCardGame.UI;
using Quorvin.TownMap;
using Quorvin.WanderingSpace;
using static Quorvin.MatchRoadTests;

namespace Quorvin.Year;

/// A player who knows the game: on every screen she presses the button that continues, as listed in <c>ways.txt</c>.
sealed class DailyPlayer(TestGame game)
{
    /// <summary>
    /// The first limits a whole visit or way home, the second the presses in a row at one place.
    /// </summary>
    const int MostPresses = 600, Patience = 150;

    /// An earlier press would count as the same one.
    const float BetweenPresses = 0.6f;

    /// <summary>
    /// A line has the form "Place: button button". Lines without a colon are skipped, and a place
    /// that is listed twice makes the loading fail. The entry "otherwise" has to exist, since
    /// unlisted places use it.
    /// </summary>
    static readonly Dictionary<string, string[]> Ways = File.ReadLines(Path.Combine(AppContext.BaseDirectory, "Year", "ways.txt"))
        .Where(line => line.Contains(':')).Select(line => line.Split(':'))
            .ToDictionary(line => line[0], line => line[1].Split(' ', StringSplitOptions.RemoveEmptyEntries));

    readonly List<string> road = [];
    /// <summary>
    /// For each place, the index of the button that is tried next; it outlives a visit, so a later
    /// one goes on with another button.
    /// </summary>
    readonly Dictionary<string, int> next = [];
    int tries, deadEnds;

    /// The place at which the program ends and is started again.
    public string? DiesAt { get; set; }

    /// <summary>
    /// A dialog in front hides the scene behind it. The name is empty as long as there is neither.
    /// </summary>
    static string Place => (DialogManager.FrontDialog ?? (Component?)SceneManager.I?.CurrentScene)?.GetType().Name ?? "";

    /// <summary>
    /// Counts as busy while a scene is requested or missing, a request is running or the loading
    /// screen is visible. Pressing then would hit a screen that is about to change.
    /// </summary>
    static bool IsBusy => SceneManager.I is not { Requesting: false, CurrentScene: not null } || NetworkManager.I.ApiRunning
        || !ModalScreenManager.I.GetLoadingHandler().Hidden;

    bool AtHome => Place == nameof(MyPageScene) && !IsBusy;

    /// Goes there from the home screen, does what there is to do, and returns.
    /// <param name="ends">The places after which the visit is over.</param>
    public void Visit(string path, params string[] ends)
    {
        // Otherwise an end reached in an earlier visit would count for this one.
        road.Clear();
        SceneUtility.ChangeSceneByPath(path);
        game.Step();
        game.Host.Seconds(1);
        // Over when an end has been passed and the current place isn't one, so the result screens
        // are pressed through too. Going from LeagueMatchSkipResultDialog to MatchResultScene,
        // both ends of the league, keeps the loop running. At least one end has to be given.
        for (int presses = 0; !(road.Exists(ends.Contains) && !ends.Contains(Place)); presses++)
        {
            if (presses == MostPresses || AtHome && tries > 3) throw DeadEnd($"{path} doesn't lead to {ends[0]}");
            Press();
            if (AtHome && road.Contains(nameof(TitleScene))) SceneUtility.ChangeSceneByPath(path);      // the program ended there
        }
        GoHome();
    }

    /// A place in town with an errand.
    public static int? Errand =>
        TownMapSpotLibrary.I!.townMapSpots.Find(spot => TownManager.GetSpotCharacterData(spot.id).Any(girl => girl.QuestStep != null))?.id;

    public void Look(string path, int presses = 0) => Look(() => SceneUtility.ChangeSceneByPath(path), presses);

    /// <param name="presses">How many things she presses before she leaves.</param>
    public void Look(Action go, int presses)
    {
        road.Clear();
        go();
        game.Host.Seconds(BetweenPresses);
        // Gives up waiting after 1200 frames without failing; a Press that follows has its own
        // limit and does fail.
        for (int frame = 0; IsBusy && frame < 1200; frame++) game.Step();
        game.Host.Seconds(1);
        if (AtHome) throw DeadEnd("the way leads nowhere");
        for (; presses > 0; presses--) Press();
        GoHome();
    }

    /// Only uses the screens' own ways back.
    public void GoHome()
    {
        for (int presses = 0; !AtHome; presses++)
        {
            // Three tries to go back are followed by one press: passes 0, 1 and 2 go back, pass 3
            // presses. This gets her past panels that ignore the back action. Matches, the title
            // and questions are pressed at once.
            if (presses == MostPresses) throw DeadEnd("there is no way home");
            // The panels of a screen close one after the other, except for those that have to be seen to their end.
            if (presses % 4 == 3 || IsBusy || Place is nameof(MatchAnimationScene) or nameof(TitleScene) or nameof(OkCancelDialog)) Press();
            else
            {
                BackActionManager.I.BackAction();
                game.Host.Seconds(BetweenPresses);
            }
        }
        game.Host.Seconds(1);
        if (!AtHome) GoHome();      // a message was shown
    }

    public void ComeBackTomorrow(bool restarts)
    {
        // Counts from the start of the logical day, not from midnight, so that exactly one game
        // day passes whatever the hour is now.
        var morning = TimeManager.BeginningOfLogicalDay(TimeManager.Now).AddDays(1).AddHours(8);
        game.Pass(morning - TimeManager.Now);
        if (restarts) Restart();
        else MyPageScene.ChangeScene();
        game.Step();
        GoHome();
    }

    /// <summary>
    /// Leaves her wherever the start leads; callers go on with GoHome or further presses.
    /// </summary>
    public void Restart()
    {
        ComeBack(game);
        game.Host.Seconds(1);
    }

    void Press()
    {
        for (int frame = 0; IsBusy; frame++)
        {
            if (frame == 1200) throw DeadEnd("it is busy for ever");
            game.Step();
        }
        string place = Place;
        // Entering a place resets the tries, so switching between two places is stopped only by
        // the caller's limit on presses.
        if (road.LastOrDefault() != place)
        {
            road.Add(place);
            tries = 0;
        }
        // Cleared before the restart, so that the program ends once and not again when she comes
        // back. A match is first played past its opening innings, so that it ends in the middle.
        if (DiesAt == place)
        {
            DiesAt = null;
            if (place == nameof(MatchAnimationScene)) PlayOn(game, () => Ended(game) || Match.Game.Sequence.Sequence.Instance is { InningIndex: > 3 });
            Restart();
            return;
        }
        if (++tries > (SceneManager.I.CurrentScene is SuccessCardScene ? MostPresses : Patience)) throw DeadEnd("nothing leads on");
        switch (SceneManager.I.CurrentScene)
        {
            // The extra condition leaves a dialog in front of the scene to PressSomething, here
            // and in the next cases.
            case MatchAnimationScene when place == nameof(MatchAnimationScene):
                PlayOn(game, () => Place != place);
                break;
            case SuccessCardScene cards when place == nameof(SuccessCardScene):
                // It only continues by itself from the next hand on.
                cards.ManualAuto = cards.ManualAuto || cards.Object.Find("touchBlock")!.Active || PlayHand(cards);
                game.Host.Seconds(10);
                PressSomething(place);
                break;
            // Takes the marked square in the lowest row. Without any marked square the pattern
            // fails, and the default case presses a button.
            case OrivelleAdventureMapScene map when place == nameof(OrivelleAdventureMapScene) && map.Object.AllInChildren<Scene.OrivelleAdventure.Map.Square>()
                    .Where(square => square.Object.Find("nextMark")!.Active).MinBy(square => square.Row) is { } next:
                next.ButtonAction!();
                game.Host.Seconds(2);
                break;
            default: PressSomething(place); break;
        }
        game.Host.Seconds(BetweenPresses);
    }

    /// <summary>
    /// Slots count from 0 and the cards' names from 1, so slot 0 is "card1". Chosen cards are left
    /// alone. False means that the hand couldn't be played, and the next press tries again.
    /// </summary>
    bool PlayHand(SuccessCardScene cards)
    {
        foreach (int slot in SuccessCardManager.I.GetRecommendHandCombination())
        {
            string card = $"card{slot + 1}";
            if (cards.Object.Find(card)!.Get<ChoiceSuccessCard>()!.IsSelected) continue;
            Tap(card);
            game.Host.Seconds(BetweenPresses);
        }
        return Tap("executionButton");
    }

    void PressSomething(string place)
    {
        // A guide's highlighted object goes before the list.
        if (DialogManager.FrontDialog is Dialog.TutorialGuideFingerDialog { HighlightObject: { } shown })
        {
            game.Host.World.Pointer.Tap(shown);
            return;
        }
        var ways = Ways.GetValueOrDefault(place) ?? Ways["otherwise"];
        for (int i = 0; i < ways.Length; i++)
        {
            // The turn moves on before the tap, so even a failed button gives way to the next.
            // With three buttons and turn 2, she tries 2, 0 and 1 and stops at the first that
            // works. If none does, Press still counts the try.
            int number = next.GetValueOrDefault(place);
            next[place] = (number + 1) % ways.Length;
            if (Tap(ways[number])) return;
        }
    }

    /// <summary>
    /// "girl" and "errand" stand for searches, a key's name presses that key, and anything else is
    /// the name of an object. A key counts as a success whatever it does.
    /// </summary>
    bool Tap(string name)
    {
        if (name == "girl") return Tap<CharacterListItemRectangular>(cell => cell.Model != null);
        if (Enum.TryParse(name, out Key key))
        {
            game.Host.Key(key);
            return true;
        }
        if (name == "errand") return TapErrand();
        try
        {
            if (game.Host.Find(name).InChildren<Selectable>() is { CanUse: false }) return false;
            game.Tap(name);
            return true;
        }
        catch (InvalidOperationException) { return false; }      // it doesn't exist or is covered
    }

    /// Taps a girl in town who has an errand.
    bool TapErrand() => Tap<WanderingSdCharacter>(girl => girl.Object.Find("questIcon") is { ActiveInTree: true });

    /// <summary>
    /// Searches just the front dialog, or the scene if there is none, and taps the first active
    /// match.
    /// </summary>
    bool Tap<T>(Predicate<T> wanted) where T : Component
    {
        var found = (DialogManager.FrontDialog ?? (Component)SceneManager.I.CurrentScene!).Object.AllInChildren<T>(inactive: false).Find(wanted);
        if (found != null) game.Host.World.Pointer.Tap(found.Object);
        return found != null;
    }

    /// <summary>
    /// Returns the exception for the caller to throw, so that the compiler knows the path ends
    /// there. The counter keeps the pictures of one player apart.
    /// </summary>
    InvalidOperationException DeadEnd(string what)
    {
        var buttons = game.Roots.SelectMany(root => root.AllInChildren<Selectable>(inactive: false)).Where(button => button.CanUse)
            .Select(button => button.Object.Name).Distinct();
        game.Host.SavePicture(Path.Combine(Path.GetTempPath(), $"dead-{++deadEnds}-{Place}.png"));
        return new($"At '{Place}' {what}: {string.Join(" > ", road.TakeLast(15))}; there are {string.Join(' ', buttons)}");
    }
}
