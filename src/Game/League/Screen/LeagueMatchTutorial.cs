using static Quorvin.Tutorial.CommentaryData;

namespace Quorvin.Scene;

/// What the announcer says of the league: at its tab, on its screen, and in the upper levels.
public static class LeagueMatchTutorial
{
    const string LeagueMatchTutorialNormalAKey = "LEAGUE_MATCH_TUTORIAL_NORMAL_A", LeagueMatchTutorialNormalBKey = "LEAGUE_MATCH_TUTORIAL_NORMAL_B";

    public static bool IsBeginner() => Player.LeagueMatchStatusController.Data is { IsFirstSetFirstMatchInLevel: true, LevelMaster.level: 1 };

    public static bool IsTutorialNormalADone() => IsDone(LeagueMatchTutorialNormalAKey);
    public static bool IsTutorialNormalBDone() => IsDone(LeagueMatchTutorialNormalBKey);

    static bool IsDone(string key) => !IsBeginner() || PrefUtil.GetInt(key, 0) != 0;

    public static void ShowNormalA(Action? onCompleted) => Show(LeagueMatchTutorialNormalAKey, onCompleted,
        Words("leagueMatchNormalA1"), Picture(54), Words("leagueMatchNormalA2"), Words("leagueMatchNormalA3"));

    public static void ShowNormalB(Action? onCompleted) => Show(LeagueMatchTutorialNormalBKey, onCompleted,
        Words("leagueMatchNormalB1"), Picture(55), Words("leagueMatchNormalB2"), Words("leagueMatchNormalB3"),
        Picture(56), Words("leagueMatchNormalB4"), Words("leagueMatchNormalB5"), Words("leagueMatchNormalB6"), Words("leagueMatchNormalB7"));

    public static Wait ShowPlatinum() => TutorialCommentaryDialog.Ask(
    [
        Words("leagueMatchPlatinum1"), Words("leagueMatchPlatinum2"), Picture(57), Words("leagueMatchPlatinum3"),
        Words("leagueMatchPlatinum4"), Words("leagueMatchPlatinum5"), Words("leagueMatchPlatinum6"),
    ]);

    static void Show(string key, Action? onCompleted, params List<Tutorial.CommentaryData> pages) => TutorialCommentaryDialog.Ask(pages, _ =>
    {
        PrefUtil.SetInt(key, 1);
        onCompleted?.Invoke();
    });
}
