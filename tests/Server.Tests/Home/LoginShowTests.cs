/*
 * Checks the birthday, the drama of a season, the film and the introduction of new girls: how each
 * begins and ends, and that it is not repeated. The tests set the clock to a date or supply the
 * JSON of a librarian through MemoryContent, which is disposed at the end of the test. They come
 * home or call the TryPlay method, wait for the scene, and try again when it is over.
 */
using Quorvin.Scene;
using Quorvin.Scene.MyPage.EasterEgg;
using Quorvin.Scene.MyPage.LoginAnimation;
using Quorvin.Scene.MyPage.LoginEpisode;
using Quorvin.Scene.MyPage.LoginMovie;

namespace Quorvin.Home;

/// Shows that appear by themselves on certain days.
public sealed class LoginShowTests : GameFixture
{
    /// Returns for the second time, because the first visit of a day shows the stamps.
    void ComeHomeOn(DateTimeOffset day)
    {
        // Pass takes a span, so the distance from the present time of the world to the wanted date
        // is handed over.
        game.Pass(day - game.Host.World.Clock.GetUtcNow());
        MyPageScene.ChangeScene();
        game.Step();
        game.TakeBonus();
        game.Until(() => game.Shows<MyPageScene>());
        MyPageScene.ChangeScene();
        game.Step();
    }

    [Fact]
    public void A_birthday_has_one_great_moment_and_visitors_all_day()
    {
        bool Celebrates() => game.Host.World.Scenes.Find<BirthdayName>() != null;
        float music = AudioManager.I.BgmVolume;
        // Off for the first visit and on for the second, so that the visitors are seen to come
        // with either setting.
        SettingManager.MyPageSituationCardOn = false;

        ComeHomeOn(new(2026, 4, 19, 3, 0, 0, TimeSpan.Zero));
        game.Until(Celebrates);
        // The music has to fall below half its earlier level, and to return to it within 0.001
        // once the name has gone and the back key is free.
        game.Until(() => AudioManager.I.BgmVolume < music / 2);
        Assert.True(BirthdayJackPlayer.BlockBackKey);
        game.Until(() => !Celebrates() && !BirthdayJackPlayer.BlockBackKey);
        Assert.Equal(music, AudioManager.I.BgmVolume, 0.001f);
        game.Until(() => game.Host.World.Scenes.Find<BirthdayJackAnimationController>() != null);

        SettingManager.MyPageSituationCardOn = true;
        MyPageScene.ChangeScene();
        game.Step();
        game.Until(() => game.Shows<MyPageScene>());
        game.Until(() => game.Host.World.Scenes.Find<BirthdayJackAnimationController>() != null);
        // The name belongs to the first visit alone, while the visitors come again.
        Assert.False(Celebrates());
    }

    [Fact]
    public void A_home_left_in_the_great_moment_gives_the_music_back()
    {
        ComeHomeOn(new(2026, 4, 19, 3, 0, 0, TimeSpan.Zero));
        game.Until(() => BirthdayJackPlayer.BlockBackKey);
        // Leaves one second after the back key was blocked, so leaving itself has to free the key
        // and restore the volume.
        game.Host.Seconds(1);
        TitleScene.ChangeScene();
        game.Until(() => game.Shows<TitleScene>());
        Assert.Equal((false, SettingManager.BgmValue), (BirthdayJackPlayer.BlockBackKey, AudioManager.I.BgmVolume));
    }

    [Fact]
    public void The_drama_of_a_season_plays_once_and_counts_when_it_has_ended()
    {
        using var seasons = new MemoryContent { [$"data/{LoginEpisodeLibrarian.Path}.json"] =
            """{ "DataList": [{ "id": 401, "startAt": "2026-04-08T00:00:00", "endAt": "2026-04-09T00:00:00" }] }""" };
        ComeHomeOn(new(2026, 4, 8, 3, 0, 0, TimeSpan.Zero));
        game.Until(() => game.Shows<DirarorevMainScene>());
        var episode = LoginEpisodeLibrarian.I!.GetLoginEpisodePresent()!;
        // Ends the drama directly instead of playing it through. Only then is Played expected to
        // be true, and another attempt has to return false.
        DirarorevManager.I!.InternalProcessEnd();
        game.Until(() => game.Shows<MyPageScene>());
        Assert.True(episode.Played);
        Assert.False(LoginEpisodePlayer.TryPlayLoginEpisode());
    }

    [Fact]
    public void A_film_counts_when_it_was_skipped()
    {
        using var films = new MemoryContent
        {
            [$"data/{LoginMovieLibrarian.Path}.json"] =
                """{ "data": [{ "id": 7, "moviePath": "Videos/TutorialOpening", "startAt": "2026-04-01T00:00:00", "endAt": "2026-05-01T00:00:00" }] }""",
        };
        Assert.True(LoginMoviePlayer.TryPlayLoginMovie());
        game.Until(() => game.Shows<MovieScene>());
        game.Host.Seconds(1);
        // Having begun is not enough: after a second the film is still not counted, and the skip
        // makes the difference.
        Assert.False(LoginMovieLibrarian.I!.data[0].Played);
        game.Tap("skipButton");
        game.Until(() => game.Shows<MyPageScene>());
        Assert.False(LoginMoviePlayer.TryPlayLoginMovie());
    }

    [Fact]
    public void The_girls_of_a_scouting_introduce_themselves_once()
    {
        using var newcomers = new MemoryContent
        {
            [$"data/{LoginAnimationLibrarian.Path}.json"] =
                """{ "DataList": [{ "id": 3, "CharacterIds": [1010011, 1010012, 1020010], "startAt": "2026-04-01T00:00:00", "endAt": "2026-05-01T00:00:00" }] }""",
        };
        Assert.True(LoginAnimationPlayer.TryPlayLoginAnimation());
        game.Until(() => game.Shows<LoginAnimationScene>());
        game.Host.Seconds(0.6f);
        game.Tap("fullScreenButton");       // the poster

        // The mark shows that a girl's entrance is over. A missing animation, a missing mark or an
        // inactive one all give false.
        bool HasCome() => game.Host.World.Scenes.Find<ScoutGachaResultAnimation>()?.Object.Find("nextMark") is { Active: true };
        // One round for each of the three IDs. The tap after 0.2 seconds must not bring the mark
        // forward; the tap after the mark leads to the next girl, or home after the third.
        for (int girl = 0; girl < 3; girl++)
        {
            game.Until(() => game.Host.World.Scenes.Find<ScoutGachaResultAnimation>() != null);
            game.Host.Seconds(0.2f);
            game.Tap("fullScreenButton");       // nobody is interrupted
            Assert.False(HasCome());
            game.Until(HasCome);
            game.Host.Seconds(0.6f);
            game.Tap("fullScreenButton");
        }
        game.Until(() => game.Shows<MyPageScene>());
        Assert.False(LoginAnimationPlayer.TryPlayLoginAnimation());
    }
}
