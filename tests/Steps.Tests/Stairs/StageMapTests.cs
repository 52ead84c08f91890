/*
 * Plays through the stage map and the dialogs that open from it, and looks at pins, locks, buttons
 * and texts after each move. A test usually writes the player's progress first, often with HasWon,
 * because the map shows what it finds when it is entered. It then enters either with Open,
 * straight to the stages, or from home through the chapter's panel. From there it taps objects by
 * name and lets the game run on for steps, seconds or until something holds. Two tests need no
 * scene and call the unlock text and the cache directly.
 */
using System.Text.Json;
using Quorvin.Scene;
using Quorvin.Scene.Stair;
using Context = Quorvin.Scene.Stair.Context;

namespace Quorvin;

/// The map of a chapter's stages with its panel, with the real server.
public sealed class StageMapTests : IDisposable
{
    const uint FirstChapter = 1001101, Festival = 2000001;

    /// <summary>
    /// xUnit creates the class anew for each case, so progress written in one game does not reach
    /// the next case through this field.
    /// </summary>
    readonly TestGame game = TestGame.Ready(whole: true);

    public void Dispose() => game.Dispose();

    /// The first games are won, and the next one is open.
    void HasWon(int games, bool seen = true, params (string Id, object Stage)[] others)
    {
        // HasWon(2) wins 1001101101 and 1001101102 and opens 1001101103; with 0 games only the
        // first stage would be open. The cast makes the values plain objects, so that the entry of
        // another shape below fits into the same dictionary.
        var stages = Enumerable.Range(1, games)
            .ToDictionary(i => $"{Stage(i)}", _ => (object)new { starts = 1, cleared = true, seen = true, mostCheers = 900 });
        // With seen false, the map still has to show how this stage is unlocked, and touches are
        // held off meanwhile.
        stages[$"{Stage(games + 1)}"] = new { seen };
        // Written last, so an entry given here replaces the one made above for the same id.
        foreach (var (id, stage) in others) stages[id] = stage;
        game.Become("stair", new { stages, chapters = new[] { FirstChapter, Festival }.ToDictionary(id => $"{id}", _ => new { openedAt = 1 }) });
        game.Become("user", new { youthRank = 9 });
    }

    /// <summary>
    /// Stage(3) is 1001101103. The cast keeps the sum a uint, since uint plus int would become a
    /// long. Festival stages lie outside this and are computed where they are needed.
    /// </summary>
    static uint Stage(int number) => FirstChapter * 1000 + 100 + (uint)number;

    void Open(uint chapter = FirstChapter)
    {
        // No stage is named, so the map itself decides where the pin stands and whether a game
        // opens.
        OrivelleStairTopSceneProxy.ChangeScene(new() { rootViewMode = OrivelleStairTopScene.RootViewMode.Stage,
            stairArgument = new() { chapterId = chapter } });
        game.Until(() => game.Shows<OrivelleStairTopScene>());
        game.Step(3);
        if (chapter != Festival) return;
        // This waits for the guide, so a festival can be opened this way only while its guide is
        // still unread.
        game.Until(() => game.Shows<TutorialCommentaryDialog>());       // the rules of a festival, at the first visit
        game.Host.Seconds(0.8f);
        game.Tap("nextbutton");
        game.Step(10);
    }

    /// <summary>
    /// Only for stages that are on the map; whether one is missing has to be asked of the roots, as
    /// the test of the stage without place does.
    /// </summary>
    StageSymbol Symbol(int stage) => game.Find($"S{Stage(stage)}").Get<StageSymbol>()!;
    bool Locked(int stage) => Symbol(stage).Object.Find("lockedIcon")!.Active;
    /// <summary>
    /// A hidden pin stands nowhere, even if it still hangs on the stage's locator.
    /// </summary>
    bool PinStandsOn(int stage) => game.Find("selectedPin") is { Active: true } pin && pin.Parent == Symbol(stage).CharacterLocator.Object;

    /// <summary>
    /// Goes back one level: it closes the front dialog if there is one, and otherwise leads from
    /// the stages to the chapters. The pauses let the movements before and after come to an end.
    /// </summary>
    void Close()
    {
        game.Host.Seconds(0.8f);
        BackActionManager.I.BackAction();
        game.Host.Seconds(0.6f);
    }

    [Fact]
    public void From_home_to_a_match_and_back()
    {
        game.Tap("matchTab");
        game.Until(() => game.Shows<OrivelleStairTopScene>());
        game.Host.Seconds(0.6f);
        game.Until(() => game.Find("chapterDetailOverlay").Get<ChapterDetailOverlay>()!.IsShown);
        game.Host.Seconds(0.6f);
        game.Tap("chapterStartButton");
        game.Until(() => DialogManager.FrontDialog is StairStageDetailOverlayDialog);       // the first game opens by itself
        game.TakeChallenge();
        BackActionManager.I.BackAction();
        game.Until(() => game.Shows<OrivelleStairTopScene>());
        game.Step(3);
        Assert.True(PinStandsOn(1));
        // No dialog is in front here, so one step back already reaches the chapters.
        Close();
        Assert.True(game.Find("chapterView").ActiveInTree);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]     // the map first has to show that it has been unlocked
    public void Whoever_comes_to_play_finds_her_chapter_and_its_next_game_open(bool seen)
    {
        // Two wins make the third stage the next one, whether or not its unlocking has been shown.
        HasWon(2, seen);
        game.Tap("matchTab");
        game.Until(() => game.Shows<OrivelleStairTopScene>() && game.Find("chapterDetailOverlay").Get<ChapterDetailOverlay>()!.IsShown);
        game.Host.Seconds(0.6f);
        game.Tap("chapterStartButton");
        game.Until(() => DialogManager.FrontDialog is StairStageDetailOverlayDialog);
        Assert.True(PinStandsOn(3));
        game.Step(2);
        Assert.False(game.Sees("invitation"));      // the panel has its own button
        // The first step back closes only the game's dialog, which brings the invitation back; the
        // second leaves the map, and the chapter's panel must not come up again.
        Close();
        Assert.True(game.Sees("invitation"));
        Close();
        Assert.True(game.Find("chapterView").ActiveInTree);
        Assert.False(game.Find("chapterDetailOverlay").Get<ChapterDetailOverlay>()!.IsShown);
    }

    /// A press just before it opens by itself would miss it.
    [Theory]
    [InlineData(2)]
    [InlineData(7)]     // near the end of the map
    public void The_next_game_stands_still_until_it_opens(int won)
    {
        HasWon(won);
        game.Tap("matchTab");
        game.Until(() => game.Shows<OrivelleStairTopScene>() && game.Find("chapterDetailOverlay").Get<ChapterDetailOverlay>()!.IsShown);
        game.Host.Seconds(0.6f);
        game.Tap("chapterStartButton");
        HashSet<int> places = [];
        // The condition runs again and again while the game goes on, so it also serves to note
        // where the symbol is each time. The map may not exist yet at first, which is why the
        // roots are searched for something that can be missing.
        game.Until(() =>
        {
            if (game.Roots.Select(root => root.Find($"S{Stage(won + 1)}")).FirstOrDefault(found => found != null) is { ActiveInTree: true } next)
                places.Add((int)next.Get<StageSymbol>()!.Rect.Middle.X);
            return DialogManager.FrontDialog is StairStageDetailOverlayDialog;
        });
        // Two places mean that the symbol moved while it could be seen, none that it was never
        // seen. Whole numbers let movements within one unit pass.
        Assert.Single(places);
    }

    [Fact]
    public void The_card_at_home_leads_where_its_tag_says()
    {
        // The card must open the game's dialog itself, without a stop at the chapter's panel.
        game.Become("user", new { loginDaysCount = 1 });        // later the scouting comes first
        MyPageScene.ChangeScene();
        game.Until(() => game.Shows<MyPageScene>() && game.Find("aim").Active);
        game.Host.Seconds(0.6f);
        game.Tap("gameButton");
        game.Until(() => game.Shows<StairStageDetailOverlayDialog>());
    }

    [Theory]
    [InlineData(0)]
    [InlineData(102)]       // its prizes pay for the next one
    public void A_school_plays_the_strongest_team_of_a_festival_that_it_can_beat(int beaten)
    {
        // Stages 101 to 107 and 201 have all been seen, and 201 is cleared in both cases. A beaten
        // of 0 matches no id, so nothing else is cleared; 102 clears that one stage. The pin has
        // to stand on 102 both times.
        game.Become("stair", new { chapters = new Dictionary<string, object> { [$"{Festival}"] = new { openedAt = 1 } },
            stages = Enumerable.Range(1, 7).Select(i => Festival * 1000 + 100 + i).Append(Festival * 1000 + 201)
                .ToDictionary(id => $"{id}", id => new { seen = true, cleared = id % 1000 == 201 || id % 1000 == beaten }) });
        game.Become("user", new { youthRank = 9 });
        Open(Festival);
        // the next one is too strong for her
        Assert.Equal(game.Find($"S{Festival * 1000 + 102}").Get<StageSymbol>()!.CharacterLocator.Object, game.Find("selectedPin").Parent);
    }

    [Fact]
    public void A_locked_stage_says_what_opens_it()
    {
        // Stage 3 is open but not won, so stage 4 stays locked and names 1-3 as its condition.
        HasWon(2);
        Open();
        var words = game.Find("stageView").Find("textUnlockCondition")!.Get<Text>()!;
        game.Tap($"S{Stage(4)}");
        Assert.Contains("1-3", words.Value);
        Assert.Null(DialogManager.FrontDialog);
    }

    /// <summary>
    /// An empty name and a rank of 0 each mean that there is no such condition; without both, the
    /// text is empty.
    /// </summary>
    [Theory]
    [InlineData("", 0, "")]
    [InlineData("1-3", 0, "StageUnlockConditionStage")]
    [InlineData("", 5, "StageUnlockConditionYouthRank")]
    [InlineData("1-3", 5, "StageUnlockConditionBoth")]
    public void What_opens_a_stage(string stage, int rank, string key)
    {
        string text = StageView.CreateUnlockConditionText(new() { unlockCondition = new() { stageName = stage, youthRank = rank } });
        // The text for the rank alone takes the rank as its first value, the others take the stage
        // first.
        Assert.Equal(key switch { "" => "", "StageUnlockConditionYouthRank" => Localize.I.Format(key, rank), _ => Localize.I.Format(key, stage, rank) }, text);
    }

    [Fact]
    public void A_press_ends_what_the_map_shows_of_new_stages()
    {
        HasWon(8, seen: false);
        Open();
        Assert.True(game.Find("preventTouch").Active);
        game.Host.Seconds(0.2f);
        // The cover over the map takes the press, so this ends the show and chooses no stage.
        game.Tap("preventTouch");
        game.Host.Seconds(1.2f);
        // Both have to be over: the lock on the new stage and the cover that holds off touches.
        Assert.False(Locked(9) || game.Find("preventTouch").Active);
        // Stage 9 lies far along the map, so cutting the show short must still bring it into view.
        Assert.InRange(Symbol(9).Rect.Middle.X, 0, 1280);
    }

    [Fact]
    public void What_has_opened_is_shown_once()
    {
        HasWon(3, seen: false);
        // These are set as if she came back from a match in stage 3, so the pin starts there and
        // moves on to stage 4 when the show is over.
        Context.lastSelectedChapterBeforeMatch = FirstChapter;
        Context.lastSelectedStageBeforeMatch = Stage(3);
        Open();
        Assert.True(Locked(4) && PinStandsOn(3) && game.Find("preventTouch").Active);
        game.Until(() => DialogManager.FrontDialog != null);        // the next game opens by itself
        Assert.True(!Locked(4) && PinStandsOn(4));
        Assert.True(game.Shows<StairStageDetailOverlayDialog>() && game.Find("unreadReport").ActiveInTree);     // without the notes, because she may not want them now
        Close();
        Open();
        Assert.False(Locked(4));
        // Long enough for a game to open by itself if the map still took stage 4 for new.
        game.Host.Seconds(1.5f);
        Assert.Null(DialogManager.FrontDialog);
        Assert.True(PinStandsOn(4));        // not on the game that is already won
    }

    [Fact]
    public void Notes_on_an_opponent_are_new_until_they_are_read()
    {
        HasWon(3);
        Open();
        Choose();
        Assert.True(game.Find("unreadReport").ActiveInTree);
        game.Tap("informationButton");
        game.Until(() => game.Shows<MatchVictoryConditionDialog>());
        // The first step closes the notes, the second the game's dialog. Entering the map anew
        // then proves that the reading was remembered beyond the dialog.
        Close();
        Close();
        Open();
        Choose();
        Assert.False(game.Find("unreadReport").ActiveInTree);

        void Choose()
        {
            game.Tap($"S{Stage(4)}");
            game.Until(() => game.Shows<StairStageDetailOverlayDialog>());
            game.Host.Seconds(0.6f);
        }
    }

    [Fact]
    public void What_has_opened_waits_for_the_next_look_at_the_map()
    {
        // Both answers belong to the same chapter. The second must be added behind the first, not
        // replace it, or stage 4 would never be shown as opened.
        var cache = new ApiCache();
        cache.AddChapterDetailCache(FirstChapter, new() { unlockStages = [new() { stageId = Stage(4) }] }, 0);
        cache.AddChapterDetailCache(FirstChapter, new() { unlockStages = [new() { stageId = Stage(5) }] }, 0);
        Assert.Equal([Stage(4), Stage(5)], cache.chapterDetailCaches[FirstChapter].unlockStages.Select(unlock => unlock.stageId));
    }

    [Fact]
    public void A_stage_without_place_is_left_out_with_its_roads()
    {
        HasWon(2);
        // Read before the changed copy is put in its place below, so the rest of the layout stays
        // as the game has it.
        var layout = ResourceManager.I.LoadObject<ChapterLayout>($"OrivelleStair/Layout/Chapter/chapterlayout_{FirstChapter:D7}")!;
        layout.symbolLayout.RemoveAll(symbol => symbol.id == Stage(2));
        // Has to be in place before the map is opened, and using keeps it there until the test
        // ends.
        using var content = new MemoryContent { [$"data/OrivelleStair/Layout/Chapter/chapterlayout_{FirstChapter:D7}.json"] =
            JsonSerializer.Serialize(layout, GameJson.Options) };
        Open();
        // Roads are named after their two ends, here F1001101101T1001101102. One without its end
        // must not be drawn, while stage 3 beyond the gap stays.
        Assert.DoesNotContain(game.Roots, root => root.Find($"S{Stage(2)}") != null || root.Find($"F{Stage(1)}T{Stage(2)}") != null);
        Assert.NotNull(Symbol(3));
    }

    [Fact]
    public void A_damaged_map_leaves_the_way_back()
    {
        // A lone brace cannot be read as JSON, so there is no layout to build from: the map stays
        // empty, but its back button must work.
        using var content = new MemoryContent { [$"data/OrivelleStair/Layout/Chapter/chapterlayout_{FirstChapter:D7}.json"] = "{" };
        Open();
        Assert.Empty(game.Find("contentParent").Children);
        game.Host.Seconds(0.6f);
        game.Tap("backButton");
        game.Until(() => game.Find("chapterView").ActiveInTree);
    }

    [Theory]
    [InlineData(1, 150, typeof(MainStoryActRecoveryConfirmDialog))]
    [InlineData(60, 1, typeof(CharacterCapacityWarningDialog))]
    public void What_keeps_the_team_from_a_game_is_seen_before_it_is_told(int act, int characterCapacity, Type reason)
    {
        // Each case lacks one thing only: with act 1 it is stamina, with a capacity of 1 it is
        // room for characters.
        HasWon(2);
        game.Become("user", new { act, characterCapacity, actUpdatedAt = TimeManager.ClientTimeStamp });
        Open();
        game.Tap($"S{Stage(3)}");
        game.Until(() => game.Shows<StairStageDetailOverlayDialog>());
        game.Host.Seconds(0.6f);
        var price = game.Find("price");
        // The shortage sign shows in both cases, the one for room only when room is what is
        // missing.
        Assert.Equal((true, characterCapacity == 1), (price.Find("shortage")!.ActiveInTree, price.Find("room")!.Active));
        Assert.Equal(act == 1 ? ("disabled", "disabled") : ("primary", "secondary"),
            (game.Find("playButton").Get<ButtonFace>()!.Kind, game.Find("simplifiedAutoButton").Get<ButtonFace>()!.Kind));
        // Even when its face is disabled the button answers the press, with the dialog that names
        // the reason. The game's own dialog must have made way for it.
        game.Tap("playButton");
        game.Until(() => DialogManager.FrontDialog?.GetType() == reason);
        Assert.False(DialogManager.ActiveDialogsContains(typeof(StairStageDetailOverlayDialog)));
    }

    [Fact]
    public void What_is_pressed_beside_an_open_game_does_what_it_says()
    {
        HasWon(3);
        Open();
        game.Tap($"S{Stage(1)}");
        void PressBeside(string name)
        {
            // A stage that is won opens the skip dialog, so this works only while such a stage is
            // open. The press goes to a point on the screen and lasts one step, so that the game
            // sees it before it is lifted.
            game.Until(() => game.Shows<StairStageDetailOverlaySkipDialog>());
            game.Host.Seconds(1);
            game.Host.World.Input.Move(game.Find(name).Rect.ScreenPosition);
            game.Host.World.Input.Press();
            game.Step();
            game.Host.World.Input.Lift();
            game.Host.Seconds(0.5f);
        }
        PressBeside($"S{Stage(2)}");
        Assert.Equal("1-2", game.Find("stageNumber").Get<Text>()!.Value);
        // The next call waits for the dialog once more, so this press must not leave it closed.
        PressBeside($"S{Stage(2)}");        // it is already there
        PressBeside("backButton");
        Assert.True(game.Find("chapterView").ActiveInTree);
    }

    [Fact]
    public void A_game_that_is_pressed_while_another_one_opens_comes_right_after()
    {
        HasWon(3, seen: false);
        Open();
        // By now the unlocking of stage 4 is still being shown and its game has not opened, so the
        // press falls in between.
        game.Host.Seconds(0.5f);
        Assert.Null(DialogManager.FrontDialog);
        game.Host.World.Input.Move(Symbol(2).Rect.ScreenPosition);
        game.Host.World.Input.Press();
        game.Step();
        game.Host.World.Input.Lift();
        // Stage 2 is won and gets the skip dialog, unlike stage 4, which opens first.
        game.Until(() => game.Shows<StairStageDetailOverlaySkipDialog>());
        Assert.Equal("1-2", game.Find("stageNumber").Get<Text>()!.Value);
    }

    [Fact]
    public void A_reward_tells_what_it_is_while_it_is_held()
    {
        HasWon(2);
        Open();
        game.Tap($"S{Stage(3)}");
        game.Until(() => game.Shows<StairStageDetailOverlayDialog>());
        game.Host.Seconds(0.6f);
        var input = game.Host.World.Input;
        input.Move(game.Find("firstWinRewardLocator").Children[0].Rect.ScreenPosition);
        input.Press();
        // The press is held past the time that the popup needs; lifting it must close the popup
        // and leave the game's dialog in front.
        game.Host.Seconds(0.9f);
        Assert.True(game.Shows<ItemDetailPopupDialog>());
        input.Lift();
        game.Step();
        Assert.True(game.Shows<StairStageDetailOverlayDialog>());
    }

    [Fact]
    public void Used_up_wins_can_be_had_back_for_gems()
    {
        // Ten wins use up the day, so the stage starts out covered.
        game.Become("stair",
            new { chapters = new Dictionary<string, object> { [$"{Festival}"] = new { openedAt = 1, wins = new { day = int.MaxValue, count = 10 } } },
                stages = new Dictionary<string, object> { ["2000001101"] = new { seen = true } } });
        game.Become("user", new { youthRank = 9 });
        // Read after the progress is written and before anything is paid, as the base for the
        // price.
        int stars = Player.User.User!.Star;
        Open(Festival);
        Assert.True(game.Find("covered").Active);
        Confirm("recoverButton");
        Confirm("useStarButton");
        game.Until(() => game.Shows<OkCancelDialog>());
        Confirm("okButton");
        // One recovery gives 5 wins back for 30 stars and takes the cover away.
        Assert.Equal(("5", false, stars - 30), (game.Find("remainsCount").Get<Text>()!.Value, game.Find("covered").Active, Player.User.User.Star));

        void Confirm(string button)
        {
            // The button may belong to a dialog that the last press has just opened, so it gets
            // time to settle.
            game.Host.Seconds(0.8f);
            game.Tap(button);
        }
    }
}
