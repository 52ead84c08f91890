/*
 * Keeps the argument from Set and opens the dialog with the current game's calculators when
 * pressed. Without game data or inning scores, a press does nothing. Any result other than a
 * victory is shown as Lose.
 */
using Quorvin.Match;

namespace Quorvin.Scene.MatchResult;

/// Opens the box score.
public sealed class ButtonRecordDetail : ButtonCommon
{
    MatchResultScene.Argument? argument;

    protected override void OnCreated() => button.OnOneClick(() =>
    {
        if (Context.GameData is { } match && argument?.InningScores is { } scores)
            MatchIndividualRecordDialog.Open(new(match.Record, match.EnemyCalculator,
                argument.IsVictory ? MatchIndividualRecordDialog.ShowMode.Victory : MatchIndividualRecordDialog.ShowMode.Lose, scores));
    });

    public void Set(MatchResultScene.Argument argument) => this.argument = argument;
}
