/*
 * Visits the rooms for news, notices, music and films and checks what they list, what counts as
 * new and which music plays. The tests go in by a path or a scene's own ChangeScene, wait until
 * the scene is shown, and then tap or press Escape. Those that depend on dates move the game's
 * clock and then compare with the master data or the server's answer.
 */
using Quorvin.Model;
using Quorvin.Scene;

namespace Quorvin.Home;

/// The news, and the rooms for the game's music and pictures.
public sealed class BroadcastTests : GameFixture
{
    /// <summary>
    /// A missing badge counts as not marked, but the button itself has to exist in the current
    /// scene, or this throws.
    /// </summary>
    bool IsMarked => SceneManager.I.CurrentScene!.Object.Find("broadcasterButton")!.Find("badge") is { Active: true };

    List<BroadcastItem> Lines => [.. game.Roots.SelectMany(root => root.AllInChildren<BroadcastItem>())];

    [Fact]
    public void News_come_day_by_day_and_are_new_until_they_are_read()
    {
        Assert.True(IsMarked);
        SceneUtility.ChangeSceneByPath("broadcast");        // its button appears on the second day
        game.Until(() => Lines.Count == 2);
        game.Host.Seconds(0.7f);
        // One only has text, which is already visible; the other one can be opened.
        Assert.Equal([false, true], Player.Broadcasts.Data!.broadcasts.Select(line => BroadcasterCommon.IsNew(line.id)));
        // Reading the item that can be opened is what removes the mark from the button at home.
        Tap("walkthroughTab");
        Tap("row");
        Assert.True(game.Host.Find("comicView").Active);
        game.Host.Key(Engine.Key.Escape);
        game.Host.Key(Engine.Key.Escape);
        game.Until(() => game.Shows<MyPageScene>());
        game.Host.Seconds(0.7f);
        Assert.False(IsMarked);

        // News older than a week counts as read.
        game.Pass(TimeSpan.FromDays(13));
        // The lists are asked for again because thirteen days have passed; of the fourteen news
        // then listed only six are still new.
        game.Send(new LoginTask(), new BroadcastsTask());
        Assert.Equal((14, 6), (Player.Broadcasts.Data!.broadcasts.Count, BroadcasterCommon.GetNewCount(Player.Broadcasts.Data)));
    }

    [Fact]
    public void Notices_have_their_pictures_also_when_one_of_them_was_opened_first()
    {
        // Opens one notice directly, so the list behind it is first seen after Escape; its
        // pictures must load all the same.
        AnnouncementScene.ChangeScene(new() { showAfterAuthContent = true, reading = 1 });
        game.Until(() => game.Shows<AnnouncementScene>() && game.Host.World.Scenes.Find<AnnouncementDetail>() is { Object.ActiveInTree: true });
        game.Host.Key(Engine.Key.Escape);
        var pictures = game.Roots.SelectMany(root => root.AllInChildren<WebPicture>()).ToList();
        // TrueForAll is true for an empty list, so without this check the wait below could succeed
        // with no picture at all.
        Assert.NotEmpty(pictures);
        game.Until(() => pictures.TrueForAll(picture => picture.Object.Get<Image>()!.Picture != null));
    }

    [Fact]
    public void Whoever_comes_for_news_that_are_over_finds_the_others()
    {
        // No notice has this number, so the list has to appear instead, together with a note that
        // says so.
        SceneUtility.ChangeSceneByPath("announcement/999");
        game.Until(() => game.Shows<AnnouncementScene>() && game.Host.World.Scenes.Find<AnnouncementListContent>() is { Object.ActiveInTree: true });
        Assert.Equal(Localize.I.Get("AnnouncementOver"), game.Host.World.Scenes.Find<PassingNote>()!.Object.InChildren<Text>()!.Value);
    }

    /// Only the start button loads the game's data, even after the player has returned to the title.
    [Fact]
    public void Pages_at_the_title_lead_nowhere_else()
    {
        foreach (string page in new[] { "informationButton", "changeDeviceButton", "zellLinkButton" })
        {
            TitleScene.ChangeScene();
            Await<TitleScene>();
            TitleSupportMenuDialog.Open();
            Await<TitleSupportMenuDialog>();
            Tap(page);
            // Waits until the title is left and no request is under way, so that the new screen is
            // judged when it is complete.
            game.Until(() => SceneManager.I.CurrentScene is not (null or TitleScene) && !SceneManager.I.Requesting);
            var screen = SceneManager.I.CurrentScene!.Object;
            Assert.False(screen.Find("globalMenuButton")!.Active);
            // The button may be absent or hidden: an absent one gives null, which is not true
            // either.
            Assert.NotEqual(true, screen.Find("broadcastsButton")?.Active);
        }
    }

    [Theory]
    [InlineData("2027-05-10T03:00:00Z", 0)]
    [InlineData("2027-06-20T03:00:00Z", 1)]     // rain
    public void Tunes_of_a_season_are_there_only_then(string time, int ofTheSeason)
    {
        // Moves the clock by the distance from its present time to the wanted date.
        game.Pass(DateTimeOffset.Parse(time) - game.Host.World.Clock.GetUtcNow());
        SceneUtility.ChangeSceneByPath("musicroom");
        game.Until(() => game.Shows<MusicRoomScene>());
        // Start and end are both this moment, so the limits themselves belong to the period.
        Assert.True(MusicRoomScene.IsDeliverable(TimeManager.Now, TimeManager.Now));
        // Tunes that end in 2099 are taken as those of the whole year; the others belong to a
        // season and make up the difference of 0 or 1.
        int usual = Manager.Master.ClubroomBgmSound.ObjectList.Count(tune => tune.DeliveryEndAt.Year == 2099);
        Assert.Equal(usual + ofTheSeason, game.Host.World.Scenes.Find<ScrollListPool>()!.ItemCount);
        // Entering the room marks the tunes on offer as read, so both numbers agree.
        Assert.Equal(usual + ofTheSeason, MusicRoomUtility.GetReadEntity().ids.Count);
    }

    [Fact]
    public void A_tune_counts_its_last_minutes()
    {
        var april = Manager.Master.ClubroomBgmSound.ObjectList.First(tune => tune.DeliveryEndAt.Year != 2099 && tune.DeliveryEndAt > TimeManager.Now);
        // Stops 30.5 minutes before the end, so that the half minute keeps the display at 30 even
        // if a moment passes before the row is set.
        game.Pass(april.DeliveryEndAt - TimeManager.Now - TimeSpan.FromMinutes(30.5));
        var row = Layouts.Get("Music/Tune").Copy<MusicContentsListItem>(SceneManager.I.CurrentScene!.Canvas.Object);
        row.Set(april, isNew: true, selected: false, played: false, _ => { }, _ => { });
        var words = row.Object.Find("time")!.Get<Text>()!;
        Assert.Equal(Localize.I.Format("RemainTimeMinutes", 30), words.Value);
        // Now the end is half a minute ago, and the row must notice it by itself in the next step.
        game.Pass(TimeSpan.FromMinutes(31));
        game.Host.Step();
        Assert.Equal(Localize.I.Get("MusicExpiredWarningOutdated"), words.Value);
    }

    [Fact]
    public void Music_plays_only_in_its_room()
    {
        SceneUtility.ChangeSceneByPath("musicroom");
        Await<MusicRoomScene>();
        // The room is silent until a tune is started.
        Assert.Equal("", AudioManager.I.CurrentBgmName);
        Tap("playButton");
        Assert.Equal(("bgm_002", true), (AudioManager.I.CurrentBgmName, AudioManager.I.GetBgmPlayer().Analyzer != null));
        Tap("stopButton");
        Assert.Equal("", AudioManager.I.CurrentBgmName);
        Tap("playButton");
        game.Host.Key(Engine.Key.Escape);
        game.Until(() => game.Shows<MyPageScene>());
        // Home may play music of its own, so only the tune of the room is ruled out; the analyzer
        // must be gone with it.
        Assert.Equal((false, true), (AudioManager.I.CurrentBgmName == "bgm_002", AudioManager.I.GetBgmPlayer().Analyzer == null));
    }

    [Fact]
    public void The_screen_in_the_clubroom_leads_to_the_film_room_and_a_film_comes_back_there()
    {
        const int Clubroom = 13;
        // Enters the map at the clubroom, where the button to the film room is found.
        TownMapScene.ChangeScene(new() { Spot = TownMapSpotLibrary.GetById(Clubroom) });
        Await<TownMapScene>();
        Tap("movieRoomButton");
        Await<MovieRoomScene>();
        Assert.Equal(Localize.I.Get("FilmOpening"), game.Host.Find("thumbnailRoot").InChildren<Text>()!.Value);
        Tap("movieThumbnailOrigin");
        game.Until(() => game.Shows<MovieScene>());
        game.Host.Seconds(2);
        Tap("skipButton");
        game.Until(() => game.Shows<MovieRoomScene>());
        Assert.Equal("bgm_161", AudioManager.I.CurrentBgmName);

        // There is no such film, so the scene laid over the room has to close by itself and leave
        // the room in view.
        MovieScene.ChangeScene(new("Videos/NeverFilmed"), SceneOption.Additive);
        game.Host.Seconds(2);
        Assert.True(game.Shows<MovieRoomScene>());
    }
}
