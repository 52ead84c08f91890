/*
 * Walks the main screen of the steps: its map, tabs, quarters and years. Each test starts a game
 * of its own with AtHome, which writes the same progress, and opens the screen with Enter, by
 * default without saying where to go. What is remembered between visits lies in Context and the
 * preferences, so several tests set these before entering and then look at where the map stands.
 */
using Quorvin.Scene;
using Quorvin.Scene.Stair;

namespace Quorvin;

/// The main screen of the steps with its map of the year, with the real server.
public sealed class HubTests
{
    /// <summary>
    /// Names of objects on the map, made of a prefix and the chapter's id.
    /// </summary>
    const string Third = "P2C1001201", Fourth = "P2C1001202";

    /// Two chapters are won, and the third and a festival are open.
    static readonly object Progress = new
    {
        stages = Enumerable.Range(1, 10).SelectMany(i => new[] { $"10011011{i:D2}", $"10011021{i:D2}" }).Append("1001101201")
            .ToDictionary(id => id, _ => (object)new { starts = 1, cleared = true, seen = true, mostCheers = 900 })
                .Append(new("1001201101", new { })).ToDictionary(),
        chapters = new[] { "1001101", "1001102", "1001201", "2000001" }.ToDictionary(id => id, _ => new { openedAt = 1 }),
    };

    /// <summary>
    /// The progress holds ten cleared stages for both won chapters: the third are 1001101103 and
    /// 1001102103. Stage 1001201101 has an empty entry, so the third chapter is open but not won.
    /// The caller disposes the game.
    /// </summary>
    static TestGame AtHome()
    {
        var game = TestGame.Ready();
        game.Become("stair", Progress);
        game.Become("user", new { youthRank = 4, loginDaysCount = 2 });
        return game;
    }

    /// <summary>
    /// Without an argument the screen chooses the place itself, from what was visited last or how
    /// far the school has come.
    /// </summary>
    static void Enter(TestGame game, OrivelleStairTopScene.Argument? argument = null)
    {
        OrivelleStairTopSceneProxy.ChangeScene(argument);
        game.Until(() => game.Shows<OrivelleStairTopScene>());
        game.Step(2);
    }

    [Fact]
    public void A_tap_enters_a_chapter()
    {
        using var game = AtHome();
        Enter(game);
        var panel = game.Find("chapterDetailOverlay").Get<ChapterDetailOverlay>()!;
        // Waited for, because the panel opens some time after the scene and closeButton belongs to
        // it.
        game.Until(() => panel.IsShown);        // the panel of her own chapter, by itself
        game.Host.Seconds(0.6f);
        game.Tap("closeButton");
        game.Host.Seconds(0.6f);
        Assert.False(panel.IsShown);
        game.Tap(Third);
        game.Until(() => game.Find("stageView").ActiveInTree && game.Shows<OrivelleStairTopScene>());
    }

    [Fact]
    public void A_team_below_the_recommended_rank_is_led_to_what_makes_it_stronger_and_back()
    {
        using var game = AtHome();
        Enter(game, new() { rootViewMode = OrivelleStairTopScene.RootViewMode.Stage, stairArgument = new() { chapterId = 1001201 } });
        game.Host.Seconds(3);
        // The dialog may have opened by itself; a tap on the stage is needed just when it hasn't.
        if (!game.Shows<StairStageDetailOverlayDialog>()) game.Tap("S1001201101");
        game.Until(() => game.Shows<StairStageDetailOverlayDialog>());
        game.Host.Seconds(0.6f);
        game.Tap("improveButton");
        game.Until(() => game.Shows<CharacterMenuScene>());
        game.Host.Seconds(0.6f);
        game.Tap("backButton");
        // Coming back restores both the stages and the dialog she left, not the map.
        game.Until(() => game.Shows<StairStageDetailOverlayDialog>() && game.Find("stageView").ActiveInTree);
    }

    [Fact]
    public void What_is_new_on_a_tab_has_a_dot_until_she_has_looked_there()
    {
        using var game = AtHome();
        Enter(game);
        // Looks the button up at each call, as the second visit builds the screen anew.
        bool HasDot() => game.Find("limitedButton").Find("newBalloon")!.Active;
        Assert.True(HasDot());
        game.Host.World.Scenes.Find<RootTab>()!.ChangeTab(OrivelleStairTopScene.RootViewMode.Limited);
        Assert.False(HasDot());
        MyPageScene.ChangeScene();
        game.Until(() => game.Shows<MyPageScene>());
        Enter(game);
        // The visit to the tab is remembered beyond the scene, not merely on the button.
        Assert.False(HasDot());
    }

    [Fact]
    public void A_locked_chapter_says_what_opens_it()
    {
        using var game = AtHome();
        Enter(game);
        var words = game.Find("textUnlockCondition").Get<Text>()!;
        game.Tap(Fourth);
        // The text is empty until the tap, so any content is the answer to it.
        game.Until(() => words.Value != "");
        Assert.Contains("3-10", words.Value);
        // A locked chapter isn't selected: the name shown doesn't change to its title.
        Assert.NotEqual(Master.OrivelleStairsChapter.Get(1001202)!.title, game.Find("chapterName").Get<Text>()!.Value);
        game.Host.Seconds(4);
        Assert.Equal("", words.Value);
    }

    [Fact]
    public void After_a_festival_the_map_shows_her_newest_chapter()
    {
        const uint NewYear = 2000002;
        using var game = AtHome();
        // A festival has no place on the map, so the last visit can't tell where to scroll.
        Context.lastSelectedChapterBeforeMatch = NewYear;
        Enter(game);
        // The third chapter is the newest of hers, and its middle has to lie within the width of
        // the screen.
        Assert.InRange(game.Find(Third).Rect.Middle.X, 0, Screen.Width);
    }

    [Fact]
    public void Quarters_follow_the_map_and_lead_there()
    {
        using var game = AtHome();
        Enter(game, new() { stairArgument = new() { chapterId = 1001201 } });
        bool Chosen(string quarter) => game.Find(quarter).Get<ToggleButton>()!.CheckState();
        Assert.True(Chosen("earlySummer"));
        foreach (string quarter in new[] { "earlySpring", "spring", "midsummer" })
        {
            game.Tap(quarter);
            // The map needs time to scroll to the quarter before the choice is checked.
            game.Host.Seconds(1.6f);
            Assert.True(Chosen(quarter));
        }
    }

    [Fact]
    public void A_new_evening_begins_where_the_school_has_come_to()
    {
        using var game = AtHome();
        Enter(game);
        // Nothing was visited before, so the quarter follows from the third chapter, the furthest
        // one open.
        Assert.True(game.Find("earlySummer").Get<ToggleButton>()!.CheckState());
    }

    [Fact]
    public void Another_year_takes_the_place_of_this_one()
    {
        using var game = AtHome();
        // Declared after the game and therefore disposed before it.
        using var years = Quorvin.Model.School.With(Master.OrivelleStairsSeries, new() { id = 1, name = "This" }, new() { id = 2, name = "That" });
        Enter(game);
        game.Tap("series2");
        game.Until(() => PlayerPrefsForCurrentSeries.GetCurrentSeries() == 2 && game.Shows<OrivelleStairTopScene>());
        Assert.DoesNotContain(game.Roots, root => root.Find(Third) != null);       // there is no map for that year
        game.Tap("series1");
        game.Until(() => game.Roots.Any(root => root.Find(Third) != null) && game.Shows<OrivelleStairTopScene>());
        game.Tap("backButton");
        game.Until(() => game.Shows<MyPageScene>());
    }

    [Theory]
    [InlineData(0)]
    [InlineData(99)]
    public void A_year_that_nobody_knows_does_not_close_the_steps(int stored)
    {
        using var game = AtHome();
        // Stored before the screen opens: neither 0 nor 99 is a year in the table, and the map has
        // to appear nevertheless.
        Preferences.SetInt("SeriesOfChapterView", stored);
        Enter(game);
        Assert.Contains(game.Roots, root => root.Find(Third) != null);
    }

    [Fact]
    public void A_new_player_of_the_same_device_begins_at_the_first_chapter()
    {
        using var game = AtHome();
        (Context.lastSelectedChapterBeforeMatch, Context.lastSelectedRootViewMode) = (1001201, OrivelleStairTopScene.RootViewMode.Limited);
        // Context is static and outlives a player, so clearing the player has to reset it too: the
        // chapter to 0 and the view to the chapters.
        Player.Clear();
        Assert.Equal((0u, OrivelleStairTopScene.RootViewMode.Chapter), (Context.lastSelectedChapterBeforeMatch, Context.lastSelectedRootViewMode));
    }
}
