/*
 * Plays three matches in a row through the screens: confirmation, animation, result and back to
 * confirmation. AtHome stores the settings for play without stops, and PlayOn moves the time until
 * a condition holds. Each round checks that a match can be restored only while it runs, and the
 * end checks that the club has earned money.
 */
using Quorvin.Match;
using Quorvin.Match.Game.Ui;
using Quorvin.Scene;
using Quorvin.Scene.MatchConfirmation;
using Quorvin.Scene.MatchSetting;

namespace Quorvin;

/// From home through a match and on to the next, against the real server.
public sealed class MatchRoadTests
{
    const int Fastest = 3 << 13 | 1 << 15;

    static TestGame AtHome()
    {
        var game = TestGame.Ready();
        Preferences.SetInt("GamePreference", Fastest);
        var stops = new MatchStopSetting { SimpleStopTiming = SimpleStopTiming.NoStop };
        stops.SavePrefs();
        return game;
    }

    static void PlayOn(TestGame game, Func<bool> end)
    {
        // At 0.2 seconds a turn, 6000 turns are at least 1200 seconds of game time; after that the
        // test fails instead of hanging.
        for (int frame = 0; !end(); frame++)
        {
            Assert.True(frame < 6000, "The match stands still");
            game.Host.World.Step(0.2f);
            game.Step();
        }
    }

    [Fact]
    public void One_match_leads_to_the_next()
    {
        using var game = AtHome();
        ulong budget = Player.User.User!.clubBudget;
        game.Tap("gameButton");
        game.Until(() => game.Shows<MatchConfirmationScene>());
        for (int match = 1; match <= 3; match++)
        {
            game.Tap("targetButton");
            game.Until(() => game.Shows<MatchAnimationScene>());
            Assert.True(MatchRestoreManager.MatchRestorable);
            // The area may be missing from a root or present but inactive; a missing one compares
            // as false.
            PlayOn(game, () => game.Roots.Select(root => root.Find("touchArea")).Any(found => found?.ActiveInTree == true));
            Assert.False(MatchRestoreManager.MatchRestorable);
            game.Host.Seconds(1); game.Host.SavePicture($"/tmp/f{match}.png");
            game.Tap("touchArea");
            game.Until(() => game.Shows<MatchResultScene>());
            game.Host.Seconds(1);
            game.Host.SavePicture($"/tmp/g{match}.png");
            game.Tap("nextButton");
            game.Until(() => game.Shows<MatchConfirmationScene>());
            // The finished match must be let go before the next one starts.
            Assert.Null(Context.GameData);
        }
        Assert.True(Player.User.User!.clubBudget > budget);
    }
}
