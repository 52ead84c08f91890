using Quorvin.Scene;
using R3;

namespace Quorvin;

/// The real screens under hands that are faster than the game and tap anywhere.
public sealed class RandomWalkTests : IDisposable
{
    readonly TestGame game = TestGame.Ready();

    public RandomWalkTests() => ObservableTracker.EnableTracking = true;

    public void Dispose()
    {
        ObservableTracker.EnableTracking = false;
        game.Dispose();
    }

    [Fact]
    public void Quick_hands_break_nothing_and_leave_nothing_behind()
    {
        var seen = new HashSet<string>();
        // What the first ones open at home stays there.
        for (int seed = 1; seed < 7; seed++) Walk(seed, seen);
        var before = Living.Count(game.Host);
        Walk(7, seen);
        // A long loading keeps its film until the next one.
        var after = Enumerable.Range(8, 2).Select(seed =>
        {
            Walk(seed, seen);
            return Living.Count(game.Host);
        }).Min();
        // A speech bubble, a note or one of home's buttons may be there or not, and the hands may have put the room away.
        Assert.InRange(after.Objects, 1, before.Objects + 10);
        Assert.InRange(after.Subscriptions, 1, before.Subscriptions + 12);
        Assert.True(seen.Count > 5, string.Join(' ', seen));
    }

    // The way home is open from wherever the walk has led.
    void Walk(int seed, HashSet<string> seen)
    {
        new RandomWalk(game, seed, seen).Go(600);
        game.Host.Seconds(2);       // the last press may still lead on
        game.Until(() => !SceneManager.I.Requesting && !NetworkManager.I.ApiRunning && ModalScreenManager.I.GetLoadingHandler().Hidden);
        SettingManager.MyPageSituationCardOn = false;       // home is larger with its room than with a card
        MyPageScene.ChangeScene();
        game.Step();
        game.Until(() => game.Shows<MyPageScene>());
        game.Host.Seconds(2);
    }
}
