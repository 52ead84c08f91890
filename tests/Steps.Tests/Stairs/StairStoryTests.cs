/*
 * Walks the map of games with taps, back actions and simulated seconds, and checks when a story
 * opens, what it pays and what follows it. Most tests first put the "stair" record into the wanted
 * state with game.Become, then enter through Open or a path, and get through dialogs and dramas
 * with Tap and EndDrama. That order matters, because the map shows its news on entering. The
 * checks read the player's gems, the icons on the map and the dialog in front, or send a new
 * request for what is still pending.
 */
using Quorvin.Scene;
using Quorvin.Scene.Stair;

namespace Quorvin;

/// The stories between the games, and the announcements on the maps.
public sealed class StairStoryTests : GameFixture
{
    const uint First = 1001101, Second = 1001102;
    /// <summary>
    /// A stage id is the chapter id followed by three digits: 1001101 and 201 give the opening
    /// story, while the games run from 101 to 110.
    /// </summary>
    const string Opening = "1001101201", Ending = "1001101202";

    /// All games of the first chapter are won, and nothing has been read. New chapters are unlocked together with the ending.
    void HasWonAll(params uint[] newChapters)
    {
        // D2 pads the number, so 1 to 10 become 1001101101 to 1001101110. The stories are added
        // separately because they have no win.
        var stages = Enumerable.Range(1, 10)
            .ToDictionary(i => $"10011011{i:D2}", _ => (object)new { starts = 1, cleared = true, seen = true, mostCheers = 900 });
        stages[Opening] = new { seen = true };
        // Being seen doesn't count as being read: without new chapters the ending is seen here,
        // and its reward can still be collected.
        stages[Ending] = new { seen = newChapters.Length == 0 };
        game.Become("stair", new { stages, newChapters, chapters = new[] { First, Second }.ToDictionary(id => $"{id}", _ => new { openedAt = 1 }) });
    }

    /// <summary>
    /// The flag tells the map that a match has just ended, on which its announcements depend. The
    /// extra 0.7 seconds pass before a test touches the map.
    /// </summary>
    void Open(bool fromMatchResult = false)
    {
        OrivelleStairTopSceneProxy.ChangeScene(new() { rootViewMode = OrivelleStairTopScene.RootViewMode.Stage,
            stairArgument = new() { chapterId = First, fromMatchResult = fromMatchResult } });
        game.Until(() => game.Shows<OrivelleStairTopScene>());
        game.Host.Seconds(0.7f);
    }

    /// <summary>
    /// The type decides what is waited for, and the tap goes by the button's name alone. Time
    /// passes before the tap, as a covered or missing button makes game.Tap throw, and afterwards,
    /// so that the answer can take effect.
    /// </summary>
    void Tap<TDialog>(string button) where TDialog : DialogBase
    {
        game.Until(() => game.Shows<TDialog>());
        game.Host.Seconds(0.8f);
        game.Tap(button);
        game.Host.Seconds(0.2f);
    }

    /// <summary>
    /// Uses the back action instead of a button, with time before it for the dialog to open and
    /// after it for the dialog to close.
    /// </summary>
    void Back()
    {
        game.Host.Seconds(0.8f);
        BackActionManager.I.BackAction();
        game.Host.Seconds(0.6f);
    }

    /// <summary>
    /// Ends the drama through its manager instead of playing it. It returns on the map or on any
    /// dialog, because the question whether to read on may come before the map does; callers
    /// therefore wait for the dialog that they expect.
    /// </summary>
    void EndDrama()
    {
        game.Until(() => game.Shows<DirarorevMainScene>());
        DirarorevManager.I!.InternalProcessEnd();
        game.Until(() => game.Shows<OrivelleStairTopScene>() || DialogManager.FrontDialog != null);
    }

    /// <summary>
    /// The icon has to exist on the stage's object, and its active state gives the answer. For the
    /// pin below, existence itself is the answer.
    /// </summary>
    bool Unread(string story) => game.Find($"S{story}").Find("unreadIcon")!.Active;

    bool PinStandsOn(string stage) => game.Find($"S{stage}").Find("selectedPin") != null;

    [Fact]
    public void A_story_is_rewarded_once()
    {
        // Noted before the first reading, so that both checks compare with the same number: 15
        // gems more after the first reading, and still 15 after the second.
        int gems = Player.User.User!.Star;
        SceneUtility.ChangeSceneByPath($"match/{First}/{Opening}");      // a link opens its story, but only once
        Tap<StairStoryStageDetailDialog>("confirmButton");
        EndDrama();
        Assert.Throws<InvalidOperationException>(() => game.Tap($"S{Opening}"));        // a last tap on the drama finds the map covered
        Tap<StairStoryStageFirstRewardDialog>("okButton");
        Assert.Equal((gems + 15, false), (Player.User.User.Star, Unread(Opening)));
        game.Until(() => game.Shows<Scene.Stair.StairStageDetailOverlayDialog>());       // the first game opens by itself
        Back();
        game.Tap($"S{Opening}");
        EndDrama();
        // Leaves time for a second reward to show up, so that the missing dialog below means
        // something.
        game.Host.Seconds(2);
        Assert.Equal((gems + 15, null), (Player.User.User.Star, DialogManager.FrontDialog));
    }

    /// <summary>
    /// Reading the story and declining it have to end at the same guide, which points at the scout
    /// button. Only the first answer passes through the drama and its reward.
    /// </summary>
    [Theory]
    [InlineData("confirmButton")]
    [InlineData("closeButton")]
    public void The_first_evening_leads_from_the_first_win_to_the_club_room(string answer)
    {
        // The guide at the end belongs to the tutorial, so the flags are cleared to make this a
        // first evening.
        TutorialData.ClearTutorialFlags();
        game.Become("stair", new { stages = new Dictionary<string, object>
        {
            [$"{First}101"] = new { starts = 1, cleared = true, seen = true }, [Opening] = new { seen = true },
        } });
        SceneUtility.ChangeSceneByPath($"match/{First}/{Opening}");
        Tap<StairStoryStageDetailDialog>(answer);
        if (answer == "confirmButton")
        {
            EndDrama();
            Tap<StairStoryStageFirstRewardDialog>("okButton");
        }
        game.Until(() => DialogManager.FrontDialog is TutorialGuideFingerDialog { HighlightObject.Name: "scoutButton" });
    }

    /// On the first evening, closing the dialog leads to the club room.
    [Fact]
    public void A_story_that_is_pressed_when_its_dialog_has_just_opened_is_read()
    {
        TutorialData.ClearTutorialFlags();
        game.Become("stair", new { stages = new Dictionary<string, object>
        {
            [$"{First}101"] = new { starts = 1, cleared = true, seen = true }, [Opening] = new { seen = true },
        } });
        // These two values name the game that was just played. Together with fromMatchResult they
        // let the map open the story's dialog without a tap.
        Context.lastSelectedChapterBeforeMatch = First;
        Context.lastSelectedStageBeforeMatch = 1001101101;
        Open(fromMatchResult: true);
        game.Until(() => game.Shows<StairStoryStageDetailDialog>());
        game.Host.Seconds(1);
        // Raw input is used because game.Tap refuses a covered object, and here the dialog lies
        // over the stage. The step between pressing and lifting puts them into different frames.
        game.Host.World.Input.Move(game.Find($"S{Opening}").Rect.ScreenPosition);
        game.Host.World.Input.Press();
        game.Step();
        game.Host.World.Input.Lift();
        game.Until(() => game.Shows<DirarorevMainScene>());
    }

    /// If the first game was lost, it has to be won before there is a story to read.
    [Theory, InlineData(false), InlineData(true)]
    public void The_door_at_home_opens_what_it_names(bool hasWon)
    {
        // The two cases differ in nothing but the win of the first game; the story counts as seen
        // in both.
        game.Become("stair", new { stages = new Dictionary<string, object>
        {
            [$"{First}101"] = new { starts = 1, cleared = hasWon, seen = true }, [Opening] = new { seen = true },
        } });
        MyPageScene.ChangeScene();
        game.Until(() => game.Shows<MyPageScene>());
        game.Host.Seconds(2);
        // The id 1001101201 is still below the largest int, 2147483647, so it can be parsed as
        // one.
        string title = Manager.Master.OrivelleStairsStoryStage.Get(int.Parse(Opening))!.title;
        Assert.Equal(hasWon, game.Host.Find("rival").Find("words")!.Get<Text>()!.Value.Contains(title, StringComparison.Ordinal));
        game.Tap("gameButton");
        game.Until(() => hasWon ? game.Shows<StairStoryStageDetailDialog>() : game.Shows<Scene.Stair.StairStageDetailOverlayDialog>());
        // After a defeat the pin marks the first game again. After a win it must not stand there,
        // since the door led to the story.
        Assert.Equal(!hasWon, PinStandsOn($"{First}101"));
    }

    /// <summary>
    /// The first game is won and the second already seen, but the opening is unread. Reading it
    /// must move the pin to the second game, and entering the map anew must keep it there.
    /// </summary>
    [Fact]
    public void A_story_that_was_read_late_leads_to_the_next_game()
    {
        game.Become("stair",
            new { stages = new Dictionary<string, object> { [Opening] = new { seen = true }, ["1001101101"] = new { cleared = true, seen = true },
                ["1001101102"] = new { seen = true } }, chapters = new Dictionary<string, object> { [$"{First}"] = new { openedAt = 1 } } });
        Open();
        game.Tap($"S{Opening}");
        EndDrama();
        Tap<StairStoryStageFirstRewardDialog>("okButton");
        game.Until(() => PinStandsOn("1001101102"));
        Back();
        Open();
        Assert.True(PinStandsOn("1001101102"));
    }

    /// <summary>
    /// Tries the button on the screen and the back action, since both have to stop the map from
    /// leading on to the next game.
    /// </summary>
    [Theory, InlineData(true), InlineData(false)]
    public void Whoever_wants_to_go_back_while_the_map_shows_what_is_new_is_not_led_on(bool presses)
    {
        SceneUtility.ChangeSceneByPath($"match/{First}/{Opening}");
        Tap<StairStoryStageDetailDialog>("confirmButton");
        EndDrama();
        Tap<StairStoryStageFirstRewardDialog>("okButton");
        // Short enough that the map is still busy with its news, before the first game would open
        // by itself.
        game.Host.Seconds(0.3f);
        var input = game.Host.World.Input;
        if (presses)
        {
            input.Move(game.Host.Find("commonBackButton").Find("backButton")!.Rect.ScreenPosition);
            input.Press();
            game.Step();
            input.Lift();
        }
        else BackActionManager.I.BackAction();
        game.Until(() => game.Host.World.Scenes.Find<ChapterView>() != null);
        // A dialog that was merely delayed would appear within these seconds and fail the check.
        game.Host.Seconds(3);
        Assert.Null(DialogManager.FrontDialog);
    }

    /// <summary>
    /// The opening pays 15 gems and reading on through the ending 45 together, so the ending
    /// accounts for 30. One reward dialog is confirmed in either case.
    /// </summary>
    [Theory, InlineData(true, 45), InlineData(false, 15)]
    public void Stories_are_read_on_as_long_as_the_player_wants(bool goesOn, int gems)
    {
        HasWonAll();
        Open();
        // Turns the expected gain into the expected total: with 100 gems at the start, the cases
        // end at 145 and 115.
        gems += Player.User.User!.Star;
        game.Tap($"S{Opening}");
        Tap<StairStoryStageDetailDialog>("confirmButton");
        EndDrama();
        Tap<OkCancelDialog>(goesOn ? "okButton" : "cancelButton");
        if (goesOn) EndDrama();
        Tap<StairStoryStageFirstRewardDialog>("okButton");
        Assert.Equal((gems, false, !goesOn), (Player.User.User.Star, Unread(Opening), Unread(Ending)));
    }

    [Theory, InlineData(true), InlineData(false)]
    public void New_stars_are_celebrated_only_after_a_match(bool fromMatchResult)
    {
        HasWonAll();
        Open(fromMatchResult);
        game.Host.Seconds(1);
        Assert.Equal(fromMatchResult, game.Shows<StairClearStarDialog>());
        if (fromMatchResult)
        {
            BackActionManager.I.BackAction();       // only shortens it
            Tap<StairClearStarDialog>("closeButton");
        }
        // Asks anew instead of trusting the screen. The pending stars have to be gone in both
        // cases, so stars that weren't celebrated don't wait for a later visit.
        var stars = new StairGetObtainClearStarCacheTask(First);
        game.Send(stars);
        Assert.Equal(0u, stars.ClearStars);
    }

    [Fact]
    public void The_last_game_leads_to_the_ending_and_only_that_to_the_next_chapter()
    {
        // Naming a new chapter leaves the ending unseen, so the map has to offer the ending before
        // it celebrates and moves on.
        HasWonAll(Second);
        Context.lastSelectedChapterBeforeMatch = First;
        Context.lastSelectedStageBeforeMatch = 1001101110;
        Open(fromMatchResult: true);
        Tap<StairStoryStageDetailDialog>("confirmButton");
        EndDrama();
        Tap<StairStoryStageFirstRewardDialog>("okButton");
        game.Until(() => game.Shows<StairClearStarDialog>());
        game.Host.Seconds(2.5f);
        Assert.Equal("Chapter 1 complete!", DialogManager.FrontDialog!.Object.Find<Text>("headline").Value);
        Tap<StairClearStarDialog>("item");      // one celebration for the stars and everything they have unlocked
        // Both chapters use the same scene type, so the remembered chapter is what proves the
        // change.
        game.Until(() => game.Shows<OrivelleStairTopScene>() && Context.lastSelectedChapterBeforeMatch == Second);
        Assert.Null(DialogManager.FrontDialog);
    }

    [Fact]
    public void A_new_chapter_is_announced_once_and_leads_there()
    {
        HasWonAll(Second);
        OrivelleStairTopSceneProxy.ChangeScene();
        game.Until(() => game.Shows<StairChapterUnlockNotificationDialog>());
        // Asked while the announcement is still open: showing it is enough to use it up, even if
        // the player never closes it.
        var chapters = new StairGetUnlockedChaptersCacheTask();
        game.Send(chapters);
        Assert.Empty(chapters.UnlockedChapters);
        Tap<StairChapterUnlockNotificationDialog>("item");
        game.Until(() => game.Shows<OrivelleStairTopScene>() && Context.lastSelectedChapterBeforeMatch == Second);
    }
}
