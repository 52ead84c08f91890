/*
 * Moves the game's clock to chosen days and checks which title animation and music they bring, and
 * which past films can be played again.
 */
using Quorvin.Scene;

namespace Quorvin.Title;

public class SeasonTests
{
    /// <summary>
    /// Goes to midnight UTC of that day in the next calendar year, so the time to pass is positive
    /// even if the day is already over this year.
    /// </summary>
    static void PassTo(TestGame game, int month, int day)
    {
        var now = game.Host.World.Clock.GetUtcNow();
        game.Pass(new DateTimeOffset(now.Year + 1, month, day, 0, 0, 0, TimeSpan.Zero) - now);
    }

    [Fact]
    public void Certain_days_have_a_title_of_their_own()
    {
        using var game = TestGame.New();
        Assert.Equal("TitleAnimationPrefabs/Spring", LimitedTitleAnimation.GetPlayableAnimationPath());      // new players begin there
        // The title for newcomers holds only until the tutorial is marked as finished, so this has
        // to come before the ordinary title can be seen.
        TutorialData.SetTutorialFinishedInLocal(true);
        Assert.Equal("Title/Pre_TitleAnimation_Normal", LimitedTitleAnimation.GetPlayableAnimationPath());
        PassTo(game, 4, 2);
        Assert.Equal(("TitleAnimationPrefabs/Spring", "bgm_017"), (LimitedTitleAnimation.GetPlayableAnimationPath(), LimitedTitleAnimation.GetPlayBgmName()));
    }

    [Fact]
    public void A_title_of_the_past_plays_once_more_until_it_is_skipped()
    {
        using var game = TestGame.Ready();
        PassTo(game, 5, 1);
        int closed = 0;
        foreach (var film in LimitedTitleAnimation.GetMovieLineup())
        {
            TitleAnimationScene.ChangeScene(new(() => closed++, film), SceneOption.Additive);
            game.Until(() => game.Shows<TitleAnimationScene>() && game.Host.Find("skipButton").Active);
            game.Host.Seconds(0.6f);
            BackActionManager.I.BackAction();
            game.Tap("skipButton");
            game.Until(() => game.Shows<MyPageScene>());
        }
        // Counts the closings over the whole line-up, so an empty one, for which the loop does
        // nothing, fails as well.
        Assert.Equal(2, closed);
    }
}
