/*
 * Shows the icon and title of the class passed to Show, and closes with true on OK; the entry view
 * asks it after a successful entry and then changes the scene.
 */
namespace Quorvin.Dialog;

/// Shows the class in which the school begins.
public sealed class CompetitionEntryClassDialog : DialogBase<CompetitionEntryClassDialog, int, bool>
{
    [Layout] readonly ClassIcon classIcon = null!;
    [Layout] readonly Text className = null!;
    [Layout] readonly Button okButton = null!;

    protected override void OnCreated() => okButton.OnOneClick(() => Close(true));

    public override void Show(int competitionClassId)
    {
        classIcon.SetClass(competitionClassId);
        className.Value = Master.CompetitionClass.Get(competitionClassId)?.title ?? "";
    }
}
