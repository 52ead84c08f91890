namespace Quorvin.Scene.MatchResult;

/// The runs of both sides. Only the winner's are golden.
public sealed class ScoreComponent : Component
{
    const int Victory = 0, Defeat = 1;

    [Layout] readonly Text textScoreWinUser = null!, textScoreLoseUser = null!, textScoreWinEnemy = null!, textScoreLoseEnemy = null!;

    /// <param name="winOrLose">0 for a win, 1 for a defeat, 2 for a draw.</param>
    public void ShowScore(int winOrLose, MatchResultScene.Bat1st bat1st, MatchInningScore inningScores)
    {
        int top = inningScores.top?.Sum() ?? 0, bottom = inningScores.bottom?.Sum() ?? 0;
        var (user, enemy) = bat1st == MatchResultScene.Bat1st.Left ? (top, bottom) : (bottom, top);
        textScoreWinUser.Value = textScoreLoseUser.Value = $"{user}";
        textScoreWinEnemy.Value = textScoreLoseEnemy.Value = $"{enemy}";
        (textScoreWinUser.Object.Active, textScoreLoseUser.Object.Active) = (winOrLose == Victory, winOrLose != Victory);
        (textScoreWinEnemy.Object.Active, textScoreLoseEnemy.Object.Active) = (winOrLose == Defeat, winOrLose != Defeat);
    }
}
