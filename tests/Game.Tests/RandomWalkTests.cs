using Quorvin.Scene;
using R3;

namespace Quorvin;

/// The real screens with random input that is faster than the game.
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
        // The first walks open things on the home screen that stay open.
        for (int seed = 1; seed < 7; seed++) Walk(seed, seen);
        var before = Living.Count(game.Host);
        Walk(7, seen);
        // A long loading screen keeps its film until the next one.
        var after = Enumerable.Range(8, 2).Select(seed =>
        {
            Walk(seed, seen);
            return Living.Count(game.Host);
        }).Min();
        // Speech balloons, messages and some buttons of the home screen may be there or not, and the room may have been closed.
        Assert.InRange(after.Objects, 1, before.Objects + 10);
        Assert.InRange(after.Subscriptions, 1, before.Subscriptions + 12);
        Assert.True(seen.Count > 5, string.Join(' ', seen));
    }

    // The home screen can be reached from wherever the walk has ended.
    void Walk(int seed, HashSet<string> seen)
    {
        new RandomWalk(game, seed, seen).Go(600);
        game.Host.Seconds(2);       // the last press may still open something
        game.Until(() => !SceneManager.I.Requesting && !NetworkManager.I.ApiRunning && ModalScreenManager.I.GetLoadingHandler().Hidden);
        SettingManager.MyPageSituationCardOn = false;       // the home screen has more objects with its room than with a card
        MyPageScene.ChangeScene();
        game.Step();
        game.Until(() => game.Shows<MyPageScene>());
        game.Host.Seconds(2);
    }
}
