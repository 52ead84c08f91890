using Quorvin.Scene.Drill;

namespace Quorvin.Dialog;

/// A drill could go on and bring more. Answers whether it ends all the same.
public sealed class DrillFinishConfirmDialog : QuestionDialog<DrillFinishConfirmDialog, int>
{
    [Layout] readonly DrillProgressBar drillProgressBar = null!;
    [Layout] readonly Text descriptionText = null!;

    public override void Show(int drillFieldId)
    {
        var period = SharedConstants.I.drill.period;
        descriptionText.Value = Localize.I.Format("DrillFinishPreviewConfirm", period.drill / (double)TimeSpan.SecondsPerHour,
            period.complete / (double)TimeSpan.SecondsPerHour);
        drillProgressBar.SetDrill(drillFieldId, null);
    }

    /// Nobody is asked about a drill that brings no more.
    public static void Confirm(int drillFieldId, Action<bool> then)
    {
        if (Player.Drill.Get(drillFieldId)!.drill!.Completed) then(true);
        else Ask(drillFieldId, then);
    }
}
