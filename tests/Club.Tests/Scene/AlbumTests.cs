/*
 * Exercises the album: the row of girls, the page of each with its views, and the profile notes.
 * Tests enter by a path, wait until the top or detail scene is ready, then tap, drag or press
 * Escape and compare the names on screen with the master data. Much of it is about timing, since
 * input that comes during a movement must neither get lost nor leave two girls mixed up.
 */
using Quorvin.Scene.CharacterPortalDetail;
using Quorvin.Tutorial;

namespace Quorvin.Scene;

/// All girls side by side, the page of each, and the notes about them.
public sealed class AlbumTests : GameFixture
{
    /// <summary>
    /// Valid only while a detail page is the current scene; the cast fails on another one.
    /// </summary>
    static CharacterPortalDetailScene Page => (CharacterPortalDetailScene)SceneManager.I.CurrentScene!;

    string Name(string text) => game.Host.Find(text).Get<Text>()!.Value;

    /// <summary>
    /// A path may end at the row or at a single page, so either scene is accepted. The second
    /// before closing lets the help page open, and the one after lets it go away.
    /// </summary>
    void Enter(string path)
    {
        SceneUtility.ChangeSceneByPath(path);
        game.Until(() => SceneManager.I is { Requesting: false, CurrentScene: CharacterPortalTopScene or CharacterPortalDetailScene });
        game.Host.Seconds(1);
        DialogManager.CloseAll();       // the help page that opens the first time
        game.Host.Seconds(1);
    }

    /// <summary>
    /// The expected text is the left, middle and right id, with 0 for an empty place. Twelve girls
    /// still end at the edges, so girl 1 has nobody on her left; with thirteen the row closes and
    /// 13 stands there. An id that is not in the row, such as 99, gets no neighbours.
    /// </summary>
    [Theory]
    [InlineData(1, 1, "0 1 0")]
    [InlineData(12, 1, "0 1 2")]
    [InlineData(12, 12, "11 12 0")]
    [InlineData(13, 1, "13 1 2")]
    [InlineData(13, 13, "12 13 1")]
    [InlineData(13, 99, "0 99 0")]
    public void A_long_row_goes_round(int girls, int middle, string seen) => Assert.Equal(seen, string.Join(' ',
        CharacterDetailSwipeController.CreateAnnulusProfileList(middle,
            [.. Enumerable.Range(1, girls).Select(id => new Model.Master.CharacterProfile { id = id })])));

    [Fact]
    public void Whoever_stands_in_the_middle_of_the_row_is_visited_and_found_there_again()
    {
        // Nobody has the id 999, and the row then starts at girl 1.
        Enter("album/999");
        Assert.Equal(Master.CharacterProfile.Get(1)!.FullName, Name("fullName"));
        // Taps come faster than the row moves, and each must still count: three taps lead from
        // index 0 to index 3.
        for (int i = 0; i < 3; i++)
        {
            game.Tap("right");
            game.Host.Seconds(0.15f);   // she is still moving
        }
        game.Host.Seconds(1);
        string chosen = Name("fullName");
        Assert.Equal(Master.CharacterProfile.PlayableCharacterProfiles[3].FullName, chosen);

        game.Host.Drag("scrollRect", -500, 0);
        game.Host.Seconds(2);
        // Arguments are evaluated from left to right, so the old name is compared with the new
        // one, which is kept for the checks below.
        Assert.NotEqual(chosen, chosen = Name("fullName"));
        game.Tap("plate");
        Await<CharacterPortalDetailScene>();
        Assert.Equal(chosen, Name("characterNameText"));
        game.Host.Key(Key.Escape);
        Await<CharacterPortalTopScene>();
        Assert.Equal(chosen, Name("fullName"));
        game.Host.Key(Key.Escape);
        Await<MyPageScene>();
    }

    [Fact]
    public void Wild_swiping_ends_with_one_girl_and_her_own_stories_and_voice()
    {
        Enter("album/1");
        // Five quick drags must move exactly five girls on, to index 5. Name, voice line and
        // stories are then checked against her, because something loaded for a girl passed on the
        // way could have stayed.
        for (int i = 0; i < 5; i++) game.Host.Drag("swipeController", -300, 0, frames: 3);
        game.Host.Seconds(1);
        var girl = Master.CharacterProfile.PlayableCharacterProfiles[5];
        Assert.Equal(girl.FullName, Name("characterNameText"));
        Assert.Equal(AudioManager.I.ProfileLine(girl.id, "voice_003")!.Text, Name("label"));
        Assert.True(Player.CharacterStory.Data!.ContainsKey(girl.id));

        // Not far enough.
        game.Host.Drag("swipeController", -200, 0);
        game.Host.Seconds(1);
        Assert.Equal(girl.FullName, Name("characterNameText"));
    }

    [Fact]
    public void The_menu_makes_way_for_a_view_and_comes_back()
    {
        SharedConstants.I.drill.youthRankLimit = 1;     // pairs are available
        // Marks the tip as seen, so that it can't cover the pair album.
        TutorialData.SetTipsDisplayed([TutorialTipsType.BuddyAlbum], true);
        Enter("album/5");
        foreach (var (button, view) in new[]
        {
            ("storyButton", CharacterPortalDetailScene.ViewMode.Story), ("voiceButton", CharacterPortalDetailScene.ViewMode.Voice),
            ("missionButton", CharacterPortalDetailScene.ViewMode.Mission), ("recommendButton", CharacterPortalDetailScene.ViewMode.Recommend),
        })
        {
            game.Tap(button);
            // Had this press counted, the menu would be back and the check of the view mode would
            // fail.
            game.Host.Key(Key.Escape);      // too early: it is still opening
            game.Host.Seconds(1);
            Assert.Equal(view, Page.CurrentViewMode);
            game.Host.Key(Key.Escape);
            game.Host.Seconds(1);
            Assert.Equal(CharacterPortalDetailScene.ViewMode.Menu, Page.CurrentViewMode);
        }
        game.Tap("orderRegistrationButtonRight");
        game.Host.Seconds(1);
        string girl = Name("characterNameText");
        game.Tap("buddyButton");
        Await<BuddyAlbumScene>();
        game.Host.Key(Key.Escape);
        Await<CharacterPortalDetailScene>();
        Assert.Equal(girl, Name("characterNameText"));
        game.Tap("trustButton");
        Await<CharacterTrustDetailScene>();
    }

    [Fact]
    public void A_captain_of_another_school_is_heard_once_she_has_joined()
    {
        Enter("album/61");
        Assert.False(game.Host.Find("voiceButton").Get<Button>()!.Interactable);
        Assert.True(game.Host.Find("visitorNote").ActiveInTree);
        // Find throws when there is no such object, which is how the missing button is proved.
        Assert.Throws<InvalidOperationException>(() => game.Host.Find("orderRegistrationButtonLeft"));
    }

    [Fact]
    public void Notes_open_with_the_rank_of_the_school_and_are_new_once()
    {
        Assert.True(CharacterProFileNoteCommon.IsLocked());
        Assert.Null(Places.FindOpen("profilenotes"));
        // Reaching the threshold exactly is enough to open the notes. They count as new until
        // their scene has been visited.
        Player.User.User!.youthRank = CharacterProFileNoteCommon.YouthRankThreshold;
        Assert.True(CharacterProFileNoteCommon.IsNew());
        SceneUtility.ChangeSceneByPath("profilenotes");
        Await<CharacterProfileNoteScene>();
        Assert.False(CharacterProFileNoteCommon.IsNew());
        game.Tap("buttonPlayStory");
        Await<DirarorevMainScene>();
    }
}
