using System.Collections;
using Quorvin.Engine;
using Quorvin.Match;
using Quorvin.Model;
using Quorvin.Scene.MatchSetting;

namespace Quorvin.Workbench.Baseball;

/// One match after the other plays itself, as fast as the player could have it.
static class Laps
{
    const int Fastest = 3 << 13 | 1 << 15;

    public static void Play(int matches)
    {
        GameDefine.isDebugBuild = true;
        WholeGame.Play("Laps", Begin(), () => MatchAutomaticLapsPlaying.MatchCount >= matches);
    }

    static IEnumerator Begin()
    {
        yield return WholeGame.ComeHome();
        Preferences.SetInt("GamePreference", Fastest);
        new MatchStopSetting { SimpleStopTiming = SimpleStopTiming.NoStop }.SavePrefs();
        MatchFocusSetting.FocusEnable = false;
        MatchFocusSetting.FocusEnable = false;
        MatchPreference.IsAutomaticLapsPlayingMatch = true;
        SceneUtility.ChangeSceneByPath("match");
    }
}
