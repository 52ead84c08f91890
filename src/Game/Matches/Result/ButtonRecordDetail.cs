using Quorvin.Match;

namespace Quorvin.Scene.MatchResult;

/// Opens the box score.
public sealed class ButtonRecordDetail : ButtonCommon
{
    public void Set(MatchResultScene.Argument argument) => button.OnOneClick(() =>
    {
        if (Context.GameData is not { } match || argument.InningScores is not { } scores) return;
        var mode = argument.IsVictory ? MatchIndividualRecordDialog.ShowMode.Victory : MatchIndividualRecordDialog.ShowMode.Lose;
        MatchIndividualRecordDialog.Open(new(match.Record, match.EnemyCalculator, mode, scores));
    });
}
