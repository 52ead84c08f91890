using Quorvin.Match;
using Line = Quorvin.Dialog.MatchGetPtBreakdownListDialog.Line;

namespace Quorvin.Scene.MatchResult;

/// Tells what the cheers are made of.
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
        MatchGetPtBreakdownListDialog.Open(new(argument.Mode.Earns, result.gainYell, LinesOf(argument), result.enemyGradeBonus, argument.RankingMatchParam.TotalScoreBonus));
    }

    public static List<Line> LinesOf(MatchResultScene.Argument argument) => argument.Mode switch
    {
        { Earns: MatchMode.Currency.None } => [],
        ScarecrowMode => LinesByLevel(argument),
        _ =>
        [
            .. from detail in argument.Result?.gainYellDetails ?? [] let row = Master.MatchGradeEvaluate.Get(detail.id) where row != null
                orderby row.priority descending let line = LineOf(row, detail.count) where line != null select line,
            .. FewestCheers(argument),
        ],
    };

    // A match on the steps never ends in silence, however it was played.
    static IEnumerable<Line> FewestCheers(MatchResultScene.Argument argument)
    {
        if (argument is not { Mode: StairMode, Result: { gainYellDetails.Count: > 0 } result }) yield break;
        int rest = result.gainYell - result.gainYellDetails.Sum(detail => detail.count * (Master.MatchGradeEvaluate.Get(detail.id)?.coefficient ?? 0));
        if (rest > 0) yield return new(Localize.I.Get("MatchResultFewestCheers"), $"+{rest:N0}");
    }

    // A scarecrow gets stronger during the match.
    static List<Line> LinesByLevel(MatchResultScene.Argument argument)
    {
        var rows = Master.MatchGradeEvaluate.Where(row => row.groupId == argument.MatchGradeEvaluateGroupId).ToList();
        var lines = new List<Line>();
        foreach (var level in (argument.ScarecrowMatchParam.ScarecrowScoreLogs ?? []).GroupBy(log => log.enemyLevel))
        {
            lines.Add(new(Localize.I.Format("ScarecrowEnemyLevelDetailFormat", level.Key), null));
            lines.AddRange(from log in level orderby log.playType let row = rows.Find(row => row.playType == log.playType) where row != null
                let line = LineOf(row, log.count) where line != null select line);
        }
        return lines;
    }

    // A share of nothing is no line.
    static Line? LineOf(Model.Master.MatchGradeEvaluate row, int count)
    {
        int value = count * row.coefficient;
        string title = row.title.Replace(MatchCommon.TitlePlaceholder, $"{count}");
        if (!MatchCommon.IsUnitTypePercent(row.unitType)) return new(title, $"{value:N0}");
        return value == 0 ? null : new(title, MatchCommon.GetPercentString(value));
    }
}
