/*
 * Shows the level before and after beside the costs, all taken from the Argument, so the caller
 * has to work them out.
 */
using Quorvin.Scene.Drill;
using DrillFieldLevelupRequirement = Quorvin.Model.Master.DrillFieldLevelupRequirement;

namespace Quorvin.Dialog;

/// Asks before a field is improved.
public sealed class LevelUpFieldConfirmDialog : QuestionDialog<LevelUpFieldConfirmDialog, LevelUpFieldConfirmDialog.Argument>
{
    public sealed record Argument(int Level, int NextLevel, List<DrillFieldLevelupRequirement> Costs);

    [Layout] readonly Text beforeLevel = null!, afterLevel = null!;
    [Layout] readonly DrillLevelUpFieldDetailRequirementView costs = null!;

    public override void Show(Argument argument)
    {
        (beforeLevel.Value, afterLevel.Value) = ($"{argument.Level}", $"{argument.NextLevel}");
        // The same view as in the level-up menu, so a club budget that falls short is red here
        // too.
        costs.Refresh(argument.Costs);
    }
}
