using System.Collections;
using Quorvin.Engine;
using Quorvin.GUI;
using Quorvin.LocalServer;
using Quorvin.Manager;
using Quorvin.Match;
using Quorvin.Model;
using Quorvin.Scene;
using Quorvin.Scene.MatchSetting;

namespace Quorvin.Workbench.Baseball;

/// The whole game in a window, in which one match after the other plays itself.
static class Laps
{
    const int Fastest = 3 << 13 | 1 << 15;

    public static void Play(int matches)
    {
        GameDefine.isDebugBuild = true;
        using var host = WebHost.Start(new(DataFolder.Of("server")));
        using var window = new GameWindow("Laps", new World());
        Announcement.UpdateDisplaySkip();
        LocalGame.StartReady(host);
        Preferences.SetInt("GamePreference", Fastest);
        new MatchStopSetting { SimpleStopTiming = SimpleStopTiming.NoStop }.SavePrefs();
        MatchPreference.IsAutomaticLapsPlayingMatch = true;
        World.Current.Sequences.Run(Begin());
        window.FrameDone += () => { if (MatchAutomaticLapsPlaying.MatchCount >= matches) window.Close(); };
        window.Run();
    }

    static IEnumerator Begin()
    {
        while (SceneManager.I is not { Requesting: false, CurrentScene: MyPageScene }) yield return null;
        SceneUtility.ChangeSceneByPath("match");
    }
}
