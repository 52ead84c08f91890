using System.Collections;
using Quorvin.Engine;
using Quorvin.LocalServer;
using Quorvin.Manager;
using Quorvin.Scene;

namespace Quorvin.Workbench.Baseball;

/// The game in a window, with its own server and a school that has finished the tutorial.
static class WholeGame
{
    /// <param name="steps">Start as soon as the player could act.</param>
    public static void Play(string title, IEnumerator steps, Func<bool> over)
    {
        using var host = WebHost.Start(new(DataFolder.Of("server")));
        using var window = new GameWindow(title, new World());
        LocalGame.StartReady(host);
        World.Current.Sequences.Run(steps);
        window.FrameDone += () => { if (over()) window.Close(); };
        window.Run();
    }

    /// A new school after its first evening, to look at one of its screens.
    public static WebHost OpenSchool()
    {
        var server = Serve();
        LocalGame.StartReady(server, whole: false);
        return server;
    }

    /// A server that uses the game's clock.
    public static WebHost Serve() => WebHost.Start(new(DataFolder.Of("server")) { Clock = World.Current.Clock });

    /// Collects the daily stamps on the way, and skips the introductions of the scouting.
    public static IEnumerator ComeHome()
    {
        while (SceneManager.I is not { Requesting: false, CurrentScene: MyPageScene } || !Player.MypageBanner.IsValid()
            || !ModalScreenManager.I.GetLoadingHandler().Hidden)
        {
            yield return Wait.Seconds(0.6f);
            if (SceneManager.I is { Requesting: false, CurrentScene: LoginAnimationScene }) SceneManager.I.ChangePrevious();
            Component? card = SceneManager.I.CurrentScene?.Object.AllInChildren<SpecialLoginBonusView>().LastOrDefault();     // others are still below it
            card ??= World.Current.Scenes.Find<NomalLoginBonusView>();
            if (card?.Object.Find("touchArea") is { } stamps) World.Current.Pointer.Tap(stamps);
        }
    }
}
