/*
 * Fills a score page from the game held in the match context and waits for a tap. Enter is the way
 * in: it registers the callback, shows the page and enables the touch area only after a delay. The
 * context must still hold the finished game at that point, because scores, innings, caption and
 * background are read from it.
 */
using Quorvin.Match;

namespace Quorvin.Scene;

/// The final score of the first match, until a tap leads on.
public sealed class MatchAnimationResultView : Component
{
    [Layout] readonly float waitTimeToActivateTouchArea;
    [Layout] readonly Text playerWinScore = null!, rivalWinScore = null!, playerLoseScore = null!, rivalLoseScore = null!,
        playerSchoolName = null!, rivalSchoolName = null!, playerInnings = null!, rivalInnings = null!;
    [Layout] readonly MatchResult.WinOrLoseComponent caption = null!;
    [Layout] readonly MatchResultCharacters characters = null!;
    [Layout] readonly MatchCommonBg backgroundImage = null!;
    [Layout] readonly SceneObject lights = null!;
    [Layout] readonly Button touchArea = null!;

    static Match.Data.Game Game => Context.GameData!;

    /// <summary>
    /// Off from the start, so that a tap cannot lead on before the delay in Enter has passed.
    /// </summary>
    protected override void OnCreated() => touchArea.Object.Active = false;

    public void Enter(Action then)
    {
        touchArea.OnOneClick(then);
        Object.Active = true;
        Show();
        After(waitTimeToActivateTouchArea, () => touchArea.Object.Active = true);
    }

    void Show()
    {
        AudioManager.I.StopBgm();
        // Each score goes to one of two labels and the other is emptied. In a draw both sides use
        // their lose label.
        var game = Game;
        (playerWinScore.Value, playerLoseScore.Value) = (game.IsWin ? $"{game.playerScore}" : "", game.IsWin ? "" : $"{game.playerScore}");
        (rivalWinScore.Value, rivalLoseScore.Value) = (game.IsLose ? $"{game.rivalScore}" : "", game.IsLose ? "" : $"{game.rivalScore}");
        (playerSchoolName.Value, rivalSchoolName.Value) = (game.playerTeam.SchoolName, game.rivalTeam.SchoolName);
        var (own, rival) = (InningsOf(game, own: true), InningsOf(game, own: false));
        (playerInnings.Value, rivalInnings.Value) = (string.Join("   ", own.Runs) + own.Mark, string.Join("   ", rival.Runs) + rival.Mark);
        if (game.IsWin) caption.ShowWin();
        else if (game.IsLose) caption.ShowLose();
        else caption.ShowDraw();
        lights.Active = game.IsWin;
        characters.Show(game);
        if (game.IsWin) MatchResultScene.LetCaptainCheer(game);
        backgroundImage.SetBg(game.weather, game.stadiumId, game.rivalTeam.Uniform, MatchCommonBg.LastLight, game.Mode.HasOwnSeason);
    }

    /// The film has brought what the last one lacks: it ended with the winning run.
    static (List<int> Runs, string Mark) InningsOf(Match.Data.Game game, bool own)
    {
        List<int> runs = [.. game.innings.Where(half => half.IsPlayerTurn == own).Select(half => half.Runs)];
        int missing = (own ? game.playerScore : game.rivalScore) - runs.Sum();
        // The last inning takes the difference to the final score. With innings 1, 0, 2 and a
        // score of 5, missing is 2 and the row becomes 1, 0, 4 with an x. Without innings there is
        // nothing to correct and no mark.
        if (runs.Count > 0) runs[^1] += missing;
        return (runs, runs.Count > 0 && missing > 0 ? "x" : "");
    }
}
