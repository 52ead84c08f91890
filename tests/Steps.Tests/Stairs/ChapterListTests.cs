/*
 * Checks the lists of chapters and festivals beside the map. A test opens the steps through one of
 * the two Enter methods, one of which first writes which chapters are open, and then counts
 * objects by name with All. Since hidden objects are left out of that count, the number of
 * balloons, locks or banners tells what the player sees.
 */
using Quorvin.Model;
using Quorvin.Scene;
using Quorvin.Scene.Stair;

namespace Quorvin;

/// The lists of chapters beside the map, the festivals, and the first visit to the steps.
public sealed class ChapterListTests : GameFixture
{
    /// <summary>
    /// The order matters: the last id is the newest chapter and the others were opened long ago.
    /// Its first stage, such as 1001101101 for chapter 1001101, is marked as seen.
    /// </summary>
    void Enter(params uint[] chapters)
    {
        long now = TimeManager.ClientTimeStamp;
        // The last one has just been unlocked.
        game.Become("stair", new { chapters = chapters.ToDictionary(id => $"{id}", id => new { openedAt = id == chapters[^1] ? now : 1 }),
            stages = chapters.ToDictionary(id => $"{id}101", _ => new { seen = true }) });
        game.Become("user", new { youthRank = 5 });
        Enter();
    }

    /// <summary>
    /// Expects the state to be written already. Called without ids, C# prefers this overload to the
    /// one with params, so neither chapters nor a rank are set.
    /// </summary>
    void Enter()
    {
        // Changes the client's own copy, so it has to come before the scene reads it.
        Player.User.User!.loginDaysCount = 2;       // there are no lists on the first day
        OrivelleStairTopSceneProxy.ChangeScene();
        game.Until(() => game.Shows<OrivelleStairTopScene>());
        game.Host.Seconds(0.6f);
    }

    /// <summary>
    /// Searches each root from the top. An inactive object hides its whole branch, and so does
    /// chapterDetailOverlay, whose contents would otherwise be counted along.
    /// </summary>
    SceneObject[] All(string name) => [.. game.Roots.SelectMany(root => Active(root, name))];

    // The panel of her own chapter is open beside the lists.
    static IEnumerable<SceneObject> Active(SceneObject thing, string name) =>
        !thing.Active || thing.Name == "chapterDetailOverlay" ? []
            : thing.Children.SelectMany(child => Active(child, name)).Concat(thing.Name == name ? [thing] : []);

    [Fact]
    public void A_chapter_with_a_new_bonus_is_pointed_out_until_its_list_was_opened()
    {
        Enter(1001101, 1001102);
        Assert.Single(All("bonusListNewArrivalBalloon"));
        Tap("buttonBonusListOn");
        game.Until(() => game.Shows<StairMatchChapterBonusListDialog>());
        Assert.Single(All("item"));
        Assert.Empty(All("bonusListNewArrivalBalloon"));
        game.Host.Seconds(0.6f);
        game.Tap("item");
        // The single item in the list is the chapter that was just unlocked, not the older one.
        game.Until(() => game.Shows<OrivelleStairTopScene>() && Context.lastSelectedChapterBeforeMatch == 1001102);
    }

    [Fact]
    public void Chapters_are_found_for_a_member()
    {
        Enter(1001101, 1001102);
        Tap("characterChapterSelectButton");
        game.Tap("characterSelectItem");
        game.Until(() => All("listItemLocked").Length > 0);
        // At least one chapter is locked and at least one is open: of ten items, one to nine may
        // have a lock.
        Assert.InRange(All("lockedObject").Length, 1, All("item").Length - 1);
        var closed = All("lockedObject")[0].Parent!.Find("button")!;
        // Many items have a child called button; the new name makes the tap hit the locked one.
        closed.Name = "closed";
        Tap("closed");
        string condition = closed.Get<Hint>()!.WhyNot!;
        Assert.NotEqual("", condition);
        // The reason held by the button also has to be readable somewhere on the screen.
        Assert.Contains(game.Roots.SelectMany(root => root.AllInChildren<Text>()), text => text.Value == condition);
        Tap("changeViewButton");
        Assert.Empty(All("item"));

        game.Tap("characterSelectItem");
        game.Until(() => All("item").Length > 0);
        Tap("closeButton");
        Tap("characterChapterSelectButton");        // again from the beginning
        Assert.Empty(All("item"));
        Assert.NotEmpty(All("characterSelectItem"));
    }

    [Fact]
    public void Festivals_are_told_apart_by_kind()
    {
        // Replaces the table while the test runs. The rows are copied unchanged, except that
        // 2000002 moves to kind 2, so that the two festivals differ.
        using var chapters =
            School.With(Master.OrivelleStairsChapter,
                [.. Master.OrivelleStairsChapter.Select(row => new Quorvin.Model.Master.OrivelleStairsChapter { id = row.id, title = row.title, tabCategory =
                    row.tabCategory, priority = row.priority, periodId = row.periodId, eventTabCategory = row.id == 2000002 ? 2 : row.eventTabCategory })]);
        EventGuide.Know("festivalGuide");
        Enter(1001101, 2000001, 2000002);
        Tap("limitedButton");
        Assert.Equal(2, All("eventBannerTemplate").Length);
        Tap("daily");
        Assert.Single(All("eventBannerTemplate"));
        Tap("eventBannerTemplate");
        Tap("eventBannerTemplate");     // the second tap enters
        game.Until(() => game.Shows<OrivelleStairTopScene>() && Context.lastSelectedChapterBeforeMatch == 2000002);
        game.Host.Seconds(3);           // behind the curtain
        game.Host.Key(Key.Escape);      // the game that suits the school has been unlocked
        game.Host.Seconds(1);
        game.Tap("backButton");
        game.Host.Seconds(0.6f);
        // The chosen kind survives the visit to the festival: one banner is listed, not both.
        Assert.Single(All("eventBannerTemplate"));
    }

    [Fact]
    public void Before_the_first_festival_its_rank_is_told()
    {
        // No rank is written here, so the tab is still closed and has to name the rank that opens
        // it.
        Enter();
        var tab = Assert.Single(All("limitedButton"));
        Assert.False(tab.Get<ToggleButton>()!.CheckButtonOff.Interactable);
        Assert.Contains("3", tab.Find("rank")!.InChildren<Text>()!.Value);
    }
}
