/*
 * Plays the monthly competition through the real scenes, by tapping named objects and letting game
 * time pass. Each test calls Enter, which sets a day in March 2027 and opens the competition's top
 * scene, if need be with a prepared entry. From there GoToMatch leads to the confirmation,
 * ChooseTags picks tags, and the helpers of MatchRoadTests play and leave the match. The tests
 * then compare what the screen shows with the player data that the client holds.
 */
using Quorvin.Characters;
using Quorvin.Match;
using Quorvin.Scene;
using Quorvin.Scene.Competition;
using Quorvin.Scene.MatchConfirmation;
using static Quorvin.MatchRoadTests;

namespace Quorvin.Competitions;

/// From the map of the country to a match and back.
public sealed class CompetitionRoadTests : IDisposable
{
    /// <summary>
    /// Months are counted from year 0, with January as 0: 2027 * 12 + 2 = 24326 is March 2027, the
    /// month that Enter sets on the clock.
    /// </summary>
    const int March = 2027 * 12 + 2;

    readonly TestGame game = AtHome();

    public CompetitionRoadTests()
    {
        game.Become("user", new { youthRank = 18, act = 200, actMax = 200, clubBudget = 50_000 });
        TutorialData.CompetitionTirednessRead = true;
    }

    public void Dispose() => game.Dispose();

    void Tap(string name)
    {
        // The pause lets whatever the tap has started settle, so that the next tap finds its
        // target.
        game.Tap(name);
        game.Host.Seconds(0.8f);
    }

    void Await<T>() where T : Component
    {
        game.Until(() => game.Shows<T>());
        game.Host.Seconds(0.8f);
    }

    /// <param name="entry">How far the school has come this month.</param>
    void Enter(int day, object? entry = null)
    {
        if (entry != null) game.Become("competitions", new { entries = new[] { entry } });
        GiftScene.ChangeScene();        // otherwise the home screen would begin the new day by itself
        Await<GiftScene>();
        // The clock moves only once the gift scene is there. It is set to noon, with its offset
        // kept.
        game.Host.World.Clock.Start = new(2027, 3, day, 12, 0, 0, game.Host.World.Clock.Start.Offset);
        // Sent after the clock has moved, so that the answers belong to the new day.
        game.Send(new LoginTask(), new ConstantsTask(), new UserTask());
        CompetitionTopScene.SceneStartWithForceUpdateCompetition();
        game.Step();
        // The right scene alone isn't enough: a running request or the loading screen could still
        // get in the way of the next tap.
        game.Until(() => SceneManager.I is { Requesting: false, CurrentScene: CompetitionTopScene } && ModalScreenManager.I.GetLoadingHandler().Hidden);
        game.Host.Seconds(2.5f);
    }

    void Read()
    {
        while (game.Shows<TutorialCommentaryDialog>()) Tap("nextbutton");
    }

    /// <summary>
    /// Looks the status up at each access, so a value needed for a later comparison has to be
    /// copied before the match.
    /// </summary>
    static Model.CompetitionStatus Status => Player.Competition.CurrentCompetition!.Status!;

    void GoToMatch()
    {
        Tap("matchingButton");
        Await<CompetitionMatchingScene>();
        Tap("selectButton");
        Await<CompetitionConfirmationScene>();
    }

    /// <summary>
    /// Searches again at each enumeration, and so finds the squares of whatever is open at that
    /// moment.
    /// </summary>
    IEnumerable<ChallengeTagItemSquare> Squares => game.Roots.SelectMany(root => root.AllInChildren<ChallengeTagItemSquare>());

    void Press(ChallengeTagItemSquare square)
    {
        // Each square has a child called "button", so the tap goes to this square's own object
        // instead of to a name.
        game.Host.World.Pointer.Tap(square.Object.Find("button")!);
        game.Host.Seconds(0.8f);
    }

    void ChooseTags()
    {
        Tap("tagReviewButton");     // without tags, there is no question about them
        Tap("allAtOnceButton");
        var tags = Squares.ToDictionary(square => square.Tag.id);
        foreach (int tag in new[] { 2, 4, 6 }) Press(tags[tag]);     // two of them exclude each other
        // Three presses leave two tags, 2 and 6. The comparison also covers their order among the
        // squares.
        Assert.Equal([2, 6], tags.Values.Where(square => square.IsSelected).Select(square => square.Tag.id));
        Tap("okButton");
        Tap("nextButton");
    }

    [Fact]
    public void The_first_evening_leads_from_the_map_into_a_match_and_back()
    {
        Enter(5);
        Read();
        Tap("submitButton");
        Tap("okButton");
        // Waits for the entry in the player data, because the tap only starts the request.
        game.Until(() => Player.Competition.CurrentCompetition is { Entered: true });
        Await<CompetitionTopScene>();
        Assert.Equal(5, Status.TodayRemainMatchCount);

        GoToMatch();
        ChooseTags();
        // Kept from before the match, since Status shows the new points afterwards.
        int points = Status.Point;
        Tap("targetButton");
        game.Until(() => game.Shows<MatchAnimationScene>());
        Assert.All(Context.GameData!.playerTeam.members, member => Assert.Equal(2, member.condition));
        PlayOn(game, () => Ended(game));
        TapThrough(game);
        // Result and medals are read before the rematch button leaves this match behind.
        var result = Context.GameData!.resultArg.CompetitionParam.CompetitionResult!;
        int medals = Player.Competition.CurrentCompetition!.MedalCount;
        GoOnBy(game, "rematchButton");       // the next opponents come next, and then the tournament
        Await<CompetitionMatchingScene>();
        // One match was played: 5 - 1 = 4 remain, and the points have grown by just what the
        // result announced.
        Assert.Equal((4, points + result.ChangedPoint), (Status.TodayRemainMatchCount, Status.Point));
        BackActionManager.I.BackAction();
        Await<CompetitionTopScene>();
        // Loads the items again, so that the medals counted after the match are compared with a
        // fresh answer: 10 both times.
        game.Send(new ItemsTask());
        Assert.Equal((10, 10), (medals, Player.Competition.CurrentCompetition!.MedalCount));
        GoToMatch();
        Assert.Single(game.Host.Find("tagPages").AllInChildren<Toggle>());      // the selected tags are still there
    }

    [Fact]
    public void Tags_stay_selected_until_the_player_changes_them()
    {
        // The entry already exists, so this test skips the registration that the first evening
        // needs.
        Enter(12, new { month = March, region = 1, points = 1512, bestClass = 7, played = 9, counted = 9 });
        GoToMatch();
        ChooseTags();
        BackActionManager.I.BackAction();
        Await<CompetitionTopScene>();
        GoToMatch();

        // Escape leaves without a change.
        Assert.Single(game.Host.Find("tagPages").AllInChildren<Toggle>());
        Tap("clearButton");
        BackActionManager.I.BackAction();
        game.Host.Seconds(1);
        // Clearing was left without a confirmation, so the chosen tags must still be marked.
        Assert.True(game.Host.Find("tagsChosen").Active);

        // The content behind the pages can't be pressed. Pages that the player has opened herself don't have to be closed first.
        Tap("tagReviewButton");
        // The toggle tells the two views apart: there is one when selected tags are shown again,
        // and none after the player has opened the pages herself.
        Assert.Empty(game.Host.Find("tagPages").AllInChildren<Toggle>());
        // Samples the screen in steps of 40 pixels, beginning at 20. At each point the topmost
        // object must belong to the tag pages; a point with nothing there fails as well.
        for (int x = 20; x < Screen.Width; x += 40)
            for (int y = 20; y < Screen.Height; y += 40)
                Assert.NotNull(game.Host.World.DrawList.At(new(x, y))?.InParents<ChallengeTagPages>());

        // A place that refuses a tag because of a neighbor says so.
        Press(Squares.Last());
        Press(Squares.First(square => square.Tag.id == 6));
        var ok = game.Host.Find("okButton").Get<Button>()!;
        // The disabled button has to give the reason in its hint, and the description must contain
        // the same text.
        Assert.Equal((false, Localize.I.Get("CompetitionTagTaken")), (ok.Interactable, ok.Get<Hint>()!.WhyNot));
        Assert.Contains(Localize.I.Get("CompetitionTagTaken"), game.Host.Find("limitDescription").Get<Text>()!.Value);
        BackActionManager.I.BackAction();
        game.Host.Seconds(1);

        // They aren't repeated after the line-up, which returns as soon as it is confirmed.
        Tap("nextButton");
        CompetitionPlayerTeamView.GoToOrder();
        Await<OrderFormationScene>();
        Tap("orderConfirmButton");
        Await<CompetitionConfirmationScene>();
        // Passes if the middle of the screen shows something else or nothing, as long as it isn't
        // the tag pages.
        Assert.Null(game.Host.World.DrawList.At(new(Screen.Width / 2, Screen.Height / 2))?.InParents<ChallengeTagPages>());
    }

    [Fact]
    public void A_match_that_was_broken_off_goes_on_and_counts_once()
    {
        Enter(12, new { month = March, region = 1, points = 1512, bestClass = 7, played = 9, counted = 9 });
        GoToMatch();
        // Read now because the figure belongs to the confirmation scene. It must turn out to be
        // the captain of the team that is met in the match.
        string leader = game.Host.Find("otherStar").Get<LiveFigure>()!.Shot.Person;
        Tap("targetButton");
        game.Until(() => game.Shows<MatchAnimationScene>());
        Assert.Equal(PersonIds.Of(Context.GameData!.rivalTeam.GetCaptain()!.PlayerCharacter), leader);
        // The same seed after the return shows that the match is continued and not drawn anew.
        int seed = LuaHelper.GetRandSeed();
        ComeBack(game, game.Host.World.Clock.Start.AddMinutes(2));
        GoOn(game);
        Assert.Equal(seed, LuaHelper.GetRandSeed());
        PlayOn(game, () => Ended(game));
        TapThrough(game);
        GoOnBy(game, "nextButton");
        ComeHome();
        Assert.False(MatchRestoreManager.MatchRestorable);
        game.Send(new CurrentCompetitionTask(3));
        // The entry began with 9 counted matches, so one more makes 10, with 4 left today.
        // Counting the match twice would give 11 and 3.
        Assert.Equal((10, 4), (Player.Competition.CurrentCompetition!.HomeMatchCount, Status.TodayRemainMatchCount));
    }

    [Fact]
    public void A_switch_that_is_refused_stays_where_it_was()
    {
        game.Become("user", new { clubBudget = 0 });
        Enter(21, new { month = March, region = 1, points = 2300, bestClass = 9 });
        Tap("challengeButton");
        Await<CompetitionMatchingScene>();
        Tap("normalButton");
        Await<OkCancelDialog>();
        Tap("okButton");        // there is no budget for others
        // An active normalButton means that the switch still stands on challenge.
        Assert.True(game.Host.Find("normalButton").Active);
        BackActionManager.I.BackAction();
        Await<CompetitionTopScene>();
        Tap("normalButton");        // a girl is waiting
        Await<OkCancelDialog>();
        Tap("okButton");
        Assert.True(game.Host.Find("normalButton").Active);
        Assert.True(CompetitionChallengeMatchSwitch.IsKeepingChallenge);        // also for the next match
    }

    [Fact]
    public void Home_shows_the_result_of_the_month_once()
    {
        Enter(27, new { month = March, region = 1, points = 3620, bestClass = 11, played = 80, won = 60, lost = 12, counted = 80 });
        // Five in the morning of the 28th, one day after the entry was last looked at; the login
        // then makes the new day known.
        game.Host.World.Clock.Start = new(2027, 3, 28, 5, 0, 0, game.Host.World.Clock.Start.Offset);
        game.Send(new LoginTask());
        // The first way home must end without the result, the second with it.
        foreach (bool stamped in new[] { false, true })
        {
            MyPageScene.ChangeScene();
            ComeHome();
            Assert.Equal(stamped, game.Shows<CompetitionResultDialog>());
        }
        BackActionManager.I.BackAction();
        Assert.True(game.Shows<CompetitionResultDialog>());     // the player has to look at it first
        game.Host.Seconds(3);
        Tap("okButton");
        MyPageScene.ChangeScene();
        ComeHome();
        // Confirming the dialog has used up the reward, which is why the result doesn't come
        // again.
        Assert.False(Player.Competition.LastCompetition!.CanReceiveResultReward);
    }

    // Skips everything that a new day brings.
    void ComeHome()
    {
        // Lets the scene change begin; otherwise the loop could take the home screen that is being
        // left for the new one.
        game.Step();
        for (int i = 0; !(game.Shows<MyPageScene>() || game.Shows<CompetitionResultDialog>()); i++)
        {
            // 300 turns of 0.3 seconds are 90 seconds of game time. After that the test fails
            // instead of hanging.
            Assert.True(i < 300, "Nobody comes home");
            game.Host.Seconds(0.3f);
            if (game.Sees("touchArea")) Tap("touchArea");
        }
        game.Host.Seconds(0.8f);
    }
}
