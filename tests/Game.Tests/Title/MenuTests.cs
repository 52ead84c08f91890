/*
 * Plays through announcements, the way out of the game and the help pages, each test in a game of
 * its own that is disposed at its end. Scenes are opened directly or by tapping, and the back key
 * is mostly sent to the current scene's delegate instead of the keyboard. The help tests read the
 * view mode of OtherView, because categories, lists and pages all live within one scene and a
 * scene check could not tell them apart.
 */
using Quorvin.Scene;

namespace Quorvin.Title;

public class MenuTests
{
    [Fact]
    public void Announcements_are_new_until_they_are_read()
    {
        using var game = TestGame.Ready();
        game.Become("user", new { loginDaysCount = 2 });        // there is no news on the first evening
        // Taken before anything is opened, as the base for the comparison at the end: reading one
        // announcement must lower it by exactly one.
        int unread = Player.Mypage.Data!.mypage!.UnreadAnnouncements;
        MyPageScene.ChangeScene();
        game.Host.Seconds(2);
        game.Tap("announcementButton");
        game.Until(() => game.Shows<AnnouncementScene>() && game.Host.Find("newIcon").Active);
        var screen = (AnnouncementScene)SceneManager.I.CurrentScene!;
        screen.ShowAnnouncementDetail(1);
        // The first step back leaves the announcement for the list, the second leaves the list for
        // home.
        screen.SceneBackKeyDelegate();
        screen.SceneBackKeyDelegate();
        game.Until(() => game.Shows<MyPageScene>());
        Assert.Equal(unread - 1, Player.Mypage.Data.mypage.UnreadAnnouncements);
    }

    [Fact]
    public void Quick_hands_do_not_close_the_window()
    {
        using var game = TestGame.Ready();
        var world = game.Host.World;
        // Half a second after each key lets its effect arrive before the next key is sent.
        void Press(params Key[] keys)
        {
            foreach (var key in keys)
            {
                game.Host.Key(key);
                game.Host.Seconds(0.5f);
            }
        }
        Press(Key.Escape, Key.Enter);
        game.Until(() => game.Shows<TitleScene>());
        game.Until(() =>
        {
            game.Host.Key(Key.Escape);      // the title has to be ready
            return game.Shows<GoodbyeDialog>();
        });
        // Enter pressed twice in haste must not leave the game; the selection has to be moved with
        // two Tabs first.
        Press(Key.Enter, Key.Enter);
        Assert.False(world.Leaving);
        Press(Key.Tab, Key.Tab, Key.Enter);
        Assert.True(world.Leaving);
    }

    [Fact]
    public void Help_opens_its_categories_and_their_pages()
    {
        using var game = TestGame.Ready();
        OtherScene.ChangeScene(new());
        game.Until(() => game.Shows<OtherScene>());
        game.Tap("buttonPlay");
        game.Host.Seconds(0.6f);
        // The entries are called buttonBase on both levels, so the same tap opens first a category
        // and then a page.
        game.Tap("buttonBase");
        game.Host.Seconds(0.6f);
        game.Tap("buttonBase");
        game.Until(() => game.Host.World.Scenes.Find<OtherView>()!.CurrentViewMode == OtherView.ViewMode.HowToPlayContent);
    }

    [Fact]
    public void A_list_of_help_stays_where_it_was_left_for_a_page()
    {
        using var game = TestGame.Ready();
        OtherScene.ChangeScene(new() { link = "help/-1/11" });
        game.Until(() => game.Shows<OtherScene>());
        game.Host.Seconds(0.6f);
        var list = game.Host.Find("howToPlayScrollView").Get<ScrollView>()!;
        // Half way down, a place that neither a reset to the top nor one to the bottom could match
        // by chance. The frame after it lets the list take it over.
        list.NormalizedPosition = new(0, 0.5f);
        game.Step();
        var entries = list.Object.AllInChildren<HelpMenuButton>();
        // The middle entry is the one likely to be in view at this scroll position.
        game.Host.World.Pointer.Tap(entries[entries.Count / 2].Object);
        game.Until(() => game.Host.World.Scenes.Find<OtherView>()!.CurrentViewMode == OtherView.ViewMode.HowToPlayContent);
        SceneManager.I.CurrentScene!.SceneBackKeyDelegate();
        game.Step(2);
        Assert.Equal(0.5f, list.NormalizedPosition.Y, 0.01f);
    }

    [Fact]
    public void Every_question_mark_has_its_page()
    {
        using var game = TestGame.Ready();
        var records = ResourceManager.I.LoadObject<CommonHeaderHelpTable>("CommonHeader/Data/CommonHeaderHelpTable")!.Records;
        // An empty table would pass the next check without testing anything.
        Assert.NotEmpty(records);
        // A record is broken if any one of three is missing: the help at its path, the text for
        // its title, or the layout of the scene it belongs to.
        Assert.DoesNotContain(records, record => QKL.QKLBase.GetHelpData(record.HelpPath) == null
            || !Localize.I.HasKey(record.TitleStringKey) || ContentFiles.Read($"layouts/Scene/{record.SceneName}.xml") == null);

        OtherScene.ChangeScene();
        game.Until(() => game.Shows<OtherScene>());
        game.Tap("helpButton");
        game.Until(() => game.Shows<GuideDialog>());
    }

    /// <summary>
    /// The last value lists the views met on the way back. For help/12/2/2 that is the page, two
    /// lists and Other, unless the flag is set, in which case the first step back already leaves
    /// the scene.
    /// </summary>
    [Theory]
    [InlineData("", false, "Other")]
    [InlineData("help/12", true, "HowToPlayContent")]
    [InlineData("help/-1/3", false, "HowToPlay HowToPlay Other")]
    [InlineData("help/12/2/2", false, "HowToPlayContent HowToPlay HowToPlay Other")]
    [InlineData("help/12/2/2", true, "HowToPlayContent")]
    public void Help_leads_back_the_way_that_a_link_has_skipped(string link, bool only, string views)
    {
        using var game = TestGame.Ready();
        OtherScene.ChangeScene(new() { link = link, isBackNonHelpScene = only });
        game.Until(() => game.Shows<OtherScene>());
        var seen = new List<string>();
        // Notes the view, then goes back, until a step back requests another scene. The view shown
        // before that last step is therefore included.
        while (!SceneManager.I.Requesting)
        {
            seen.Add($"{game.Host.World.Scenes.Find<OtherView>()!.CurrentViewMode}");
            SceneManager.I.CurrentScene!.SceneBackKeyDelegate();
        }
        Assert.Equal(views, string.Join(' ', seen));
    }
}
