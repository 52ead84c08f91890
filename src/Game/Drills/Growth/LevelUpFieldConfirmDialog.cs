using Quorvin.Scene.Drill;
using DrillFieldLevelupRequirement = Quorvin.Model.Master.DrillFieldLevelupRequirement;

namespace Quorvin.Dialog;

/// Asks before a field is improved.
public sealed class LevelUpFieldConfirmDialog : DialogBase<LevelUpFieldConfirmDialog, LevelUpFieldConfirmDialog.Argument, bool>
{
    public sealed record Argument(int Level, int NextLevel, List<DrillFieldLevelupRequirement> Costs);

    [Layout] readonly Text beforeLevel = null!, afterLevel = null!;
    [Layout] readonly DrillLevelUpFieldDetailRequirementView costs = null!;
    [Layout] readonly Button okButton = null!, cancelButton = null!;

    protected override void OnCreated()
    {
        okButton.OnOneClick(() => Close(true));
        cancelButton.OnOneClick(() => Close(false));
    }

    public override void Show(Argument argument)
    {
        (beforeLevel.Value, afterLevel.Value) = ($"{argument.Level}", $"{argument.NextLevel}");
        costs.Refresh(argument.Costs);
    }
}
