/*
 * Opens a breakdown of the cheers earned in a match, and hides its button when there is nothing to
 * list. Set stores the argument that a later click reads, so it has to run before the button is
 * used. LinesOf takes the lines from the match mode, while PlaysOf and LineOf turn the result's
 * play counts into lines.
 */
using Quorvin.Match;
using Line = Quorvin.Dialog.MatchGetPtBreakdownListDialog.Line;

namespace Quorvin.Scene.MatchResult;

/// Shows how the cheers are made up.
public sealed class ButtonYellDetail : ButtonCommon
{
    MatchResultScene.Argument? argument;

    protected override void OnCreated() => button.OnOneClick(ShowDialog);

    public void Set(MatchResultScene.Argument argument)
    {
        this.argument = argument;
        button.Object.Active = LinesOf(argument).Count > 0;
    }

    void ShowDialog()
    {
        var result = argument!.Result!;
        var mode = argument.Mode;
        MatchGetPtBreakdownListDialog.Open(new(mode.Earns, result.gainYell, LinesOf(argument), result.enemyGradeBonus, mode.ScoreBonus(argument),
            mode.HighestScore(argument)));
    }

    public static List<Line> LinesOf(MatchResultScene.Argument argument) =>
        argument.Mode.Earns == MatchMode.Currency.None ? [] : [.. argument.Mode.Breakdown(argument)];

    /// The most important kind of play comes first.
    public static IEnumerable<Line> PlaysOf(MatchResultScene.Argument argument) =>
        from detail in argument.Result?.gainYellDetails ?? [] let row = Master.MatchGradeEvaluate.Get(detail.id) where row != null
        orderby row.priority descending let line = LineOf(row, detail.count) where line != null select line;

    /// Null if there were no such plays.
    public static Line? LineOf(Model.Master.MatchGradeEvaluate row, int count)
    {
        int value = count * row.coefficient;
        string title = row.title.Replace(MatchCommon.TitlePlaceholder, $"{count}");
        // 3 plays with a coefficient of 20 give "60". A plain number gets its line even at zero,
        // so only a percentage can lead to null.
        if (!MatchCommon.IsUnitTypePercent(row.unitType)) return new(title, $"{value:N0}");
        return value == 0 ? null : new(title, MatchCommon.GetPercentString(value));
    }
}
