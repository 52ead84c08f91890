using Quorvin.Scene.Drill;

namespace Quorvin.Dialog;

/// Warns that a drill would bring more if it went on. Answers whether to end it.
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

    /// Doesn't ask when the drill would bring no more.
    public static void Confirm(int drillFieldId, Action<bool> then)
    {
        if (Player.Drill.Get(drillFieldId)!.drill!.Completed) then(true);
        else Ask(drillFieldId, then);
    }
}
