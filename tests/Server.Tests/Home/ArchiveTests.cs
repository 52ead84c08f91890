/*
 * Plays the story lists from a player's side: a save with some stories read is loaded, the lists
 * are opened by taps, and what is on screen is compared with that save. Open leads from the top
 * scene to the lines of a list and Back presses Escape once; Closed and Lines read the scene tree
 * afresh at each use. Two tests skip the screens and send a request straight to the server to look
 * at its answer.
 */
using Quorvin.Scene;
using Quorvin.Scene.CharacterPortalDetail;

namespace Quorvin.Home;

/// The shelf of stories, from the menu to a story and back.
public sealed class ArchiveTests : GameFixture
{
    const int First = 1001101201, Festival = 2000001201;

    /// <summary>
    /// Counts in the same order as Lines, so a valid index is below Lines; a larger one throws.
    /// </summary>
    bool Closed(int line) => game.Roots.SelectMany(root => root.AllInChildren<StorySectionListItem>()).ElementAt(line).Object.Find("lockObject")!.Active;

    int Lines => game.Roots.Sum(root => root.AllInChildren<StorySectionListItem>().Count);

    /// <summary>
    /// Expects to start on, or on the way to, the top scene. It returns once at least one line
    /// exists, so a list that stays empty fails here and not in the caller's assertion.
    /// </summary>
    void Open(string button)
    {
        game.Until(() => game.Shows<StoryListTopScene>());
        game.Host.Seconds(0.6f);
        Tap(button);
        game.Until(() => game.Shows<StoryListScene>());
        game.Host.Seconds(0.6f);
        Tap("item");
        game.Until(() => Lines > 0);
        game.Host.Seconds(0.6f);
    }

    void Back()
    {
        game.Host.Key(Engine.Key.Escape);
        game.Host.Seconds(0.6f);
    }

    [Fact]
    public void Only_what_was_read_is_on_the_shelf_and_reading_it_again_pays_nothing()
    {
        // One stage of each kind is cleared: the event shelf then has one open line, and the
        // history shelf an open one followed by a locked one.
        game.Become("stair", new { stages = new Dictionary<int, object> { [First] = new { cleared = true }, [Festival] = new { cleared = true } } });
        SceneUtility.ChangeSceneByPath("story");

        Open("eventButton");
        Assert.Equal((1, false), (Lines, Closed(0)));
        Back();
        Assert.True(game.Host.Find("eventChapter").Active);     // the list from which it was opened
        Back();

        int gems = Player.User.User!.Star;
        Open("historyButton");
        Assert.Equal((2, false, true), (Lines, Closed(0), Closed(1)));
        Tap("line");
        game.Until(() => game.Shows<DirarorevMainScene>());
        // Ends the drama at once instead of playing it through.
        DirarorevManager.I!.InternalProcessEnd();
        game.Until(() => game.Shows<StoryListScene>());
        // Asks for the user again, so that the gems compared below include whatever the server
        // might have paid.
        game.Send(new UserTask());
        Assert.Equal((gems, 2), (Player.User.User!.Star, Lines));
    }

    /// Stories that were completed before dramas were recorded are listed, too.
    [Theory]
    [InlineData(1, 0, 1)]
    [InlineData(2, 1, 3)]
    public void An_older_school_finds_what_it_must_have_seen(int finishes, int completes, int dramas)
    {
        // The save holds only counters and no list of dramas, so the server has to derive them:
        // one finish gives 1 section, two finishes with one completion give 3.
        game.Become("training", new { stories = new Dictionary<int, object> { [1] = new { finishes, completes } } });
        var request = new SectionsTask(1);
        game.Send(request);
        Assert.Equal(dramas, request.Result!.sections.Count);
    }

    /// Each has a partner for every difficulty of a story.
    [Fact]
    public void A_partner_is_there_once()
    {
        // Only one drama of story 30 is recorded, yet the partner comes with three sections, of
        // which just that one is unlocked.
        const int Chisa = 4, FirstOfHers = 310041;
        game.Become("training", new { stories = new Dictionary<int, object> { [30] = new { dramas = new[] { FirstOfHers } } } });
        var request = new PartnerCharactersTask(30);
        game.Send(request);
        var partner = Assert.Single(request.Result!.partnerCharacters);
        Assert.Equal((Chisa, 3, 1), (partner.characterProfileId, partner.sections.Count, partner.sections.Count(section => section.IsUnlocked())));
    }

    [Fact]
    public void From_the_page_of_a_girl_one_goes_straight_back()
    {
        const int Haruka = 11, Prologue = 300101;
        game.Become("training", new { stories = new Dictionary<int, object> { [1] = new { dramas = new[] { Prologue } } } });
        CharacterPortalDetailScene.ChangeScene(new(Haruka, CharacterPortalDetailScene.ViewMode.Recommend));
        game.Until(() => game.Roots.Any(root => root.InChildren<RecommendOrivelleStoryItem>() != null));
        game.Host.Seconds(1);
        game.Host.World.Pointer.Tap(game.Host.Find("storyButton"));     // it may be further down
        game.Until(() => game.Shows<StoryListSuccessScene>() && Lines == 1);
        game.Host.Seconds(0.6f);
        Tap("line");
        game.Until(() => game.Shows<DirarorevMainScene>());
        DirarorevManager.I!.InternalProcessEnd();
        game.Until(() => game.Shows<StoryListSuccessScene>());
        game.Host.Seconds(0.6f);
        // A single Escape has to be enough here, whereas the way through the menu takes one for
        // the list and one for its chapters.
        Back();
        game.Until(() => game.Shows<CharacterPortalDetailScene>());
    }
}
