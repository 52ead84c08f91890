/*
 * Reload takes the team's total from the match record, multiplies it by the coefficient found in
 * the master data and writes both results into the texts. OnPlay, OnWildView and OnDramaMode only
 * set the visibility, so the texts stay as the last Reload left them. They all share Applies,
 * which keeps the gadget hidden in the tutorial and on stages that count nothing.
 */
namespace Quorvin.Match.Game.NeoUi;

using Quorvin.GUI;

/// Counts the plays that a stage rewards, such as home runs, and shows what they have brought.
public sealed class GradeEvaluateDisplay : Component, NeoMatchUiGadget
{
    [Layout] readonly LocalizeText playText = null!;
    [Layout] readonly Text countText = null!, evaluationText = null!;

    /// The record contains a play before it has been shown.
    public ReloadType ReloadType => ReloadType.Delay;

    static EvaluateDisplayPartType Counted => Context.GameData!.EvaluateDisplayPartType;
    bool Applies => !Sequence.Sequence.IsTutorial && Counted != EvaluateDisplayPartType.None;

    public void Reload()
    {
        Object.Active = Applies;
        if (!Applies) return;
        var total = Context.GameData!.Record.TeamTotalRecordForEvaluateDisplay;
        // Any type except HomeRun ends up as steals here, since None has already returned above.
        var (count, play) = Counted == EvaluateDisplayPartType.HomeRun
            ? (total.HomeRun, MatchCommon.PlayType.Homerun)
            : (total.BaseSteal, MatchCommon.PlayType.Steal);
        playText.SetKey($"MatchBenchCount{Counted}");
        countText.Value = $"{count}";
        // With 3 plays and a coefficient of 500 this is 1500; without a matching row it is 0 and
        // the text stays empty.
        int points = count * PointsFor(play);
        evaluationText.Value = points > 0 ? $"+{points:N0}" : "";
    }

    public void OnPlay() => Object.Active = Applies;
    public void OnWildView(bool on) => Object.Active = !on && Applies;
    public void OnDramaMode(bool on) => Object.Active = !on && Applies;

    static int PointsFor(MatchCommon.PlayType play) => Master.MatchGradeEvaluate
        .FirstOrDefault(row =>
            row.groupId == Context.GameData!.resultArg.MatchGradeEvaluateGroupId && row.playType == MatchCommon.GradeCodeOf(play))?.coefficient ?? 0;
}
