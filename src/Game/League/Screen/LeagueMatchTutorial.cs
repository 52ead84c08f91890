using Quorvin.Tutorial;
using static Quorvin.Tutorial.CommentaryData;

namespace Quorvin.Scene;

/// The announcer's explanations of the league: on its tab, on its screen, and in the upper levels.
public static class LeagueMatchTutorial
{
    const string LeagueMatchTutorialNormalAKey = "LEAGUE_MATCH_TUTORIAL_NORMAL_A", LeagueMatchTutorialNormalBKey = "LEAGUE_MATCH_TUTORIAL_NORMAL_B";

    public static bool IsBeginner() => Player.LeagueMatchStatusController.Data is { IsFirstSetFirstMatchInLevel: true, LevelMaster.level: 1 };

    public static bool IsTutorialNormalADone() => IsDone(LeagueMatchTutorialNormalAKey);
    public static bool IsTutorialNormalBDone() => IsDone(LeagueMatchTutorialNormalBKey);

    // A player who has drawn opponents has seen the tutorial, maybe on another machine, and may have lost her first set since then.
    static bool IsDone(string key) => !IsBeginner() || !Player.LeagueMatchStatusController.Data!.NeedDraw || PrefUtil.GetInt(key, 0) != 0;

    /// <param name="level">The player's first level.</param>
    public static void ShowNormalA(SceneObject challenge, SceneObject level, Action onCompleted) => TutorialGuideFingerDialog.Ask(
        new() { target = challenge, words = "leagueMatchNormalA1", direction = GuideFingerData.Direction.Up, inSight = [level],
            removeButtonEventListener = true },
        _ =>
        {
            PrefUtil.SetInt(LeagueMatchTutorialNormalAKey, 1);
            onCompleted();
        });

    /// Placed below the row of games that she explains.
    public static Wait ShowNormalB() => TutorialCommentaryDialog.Ask(
        [Words("leagueMatchNormalB1"), Words("leagueMatchNormalB2", setBefore: false), Words("leagueMatchNormalB3", setBefore: false)],
        _ => PrefUtil.SetInt(LeagueMatchTutorialNormalBKey, 1));

    public static Wait ShowPlatinum() => TutorialCommentaryDialog.Ask(
        [Say("leagueMatchPlatinum1"), Picture(57), Say("leagueMatchPlatinum2")]);

    public static Wait ShowTop() => TutorialCommentaryDialog.Ask([Say("leagueMatchPlatinum3")]);

    static CommentaryData Say(string key) => Words(key, position: CommentaryPosition.Upside);
}
