using Quorvin.Scene.Competition;
using R3;

namespace Quorvin.Dialog;

/// Asks before the school takes on the best.
public sealed class CompetitionChallengeConfirmDialog : DialogBase<CompetitionChallengeConfirmDialog, int, bool>
{
    [Layout] readonly Button okButton = null!, cancelButton = null!;
    [Layout] readonly Toggle skipToggle = null!;

    protected override void OnCreated()
    {
        okButton.OnOneClick(() => Close(true));
        cancelButton.OnOneClick(() => Close(false));
        Own(skipToggle.Changes.Subscribe(keeps =>
        {
            if (keeps) Preferences.SetInt(CompetitionChallengeMatchSwitch.ConfirmKey, 1);
            else Preferences.DeleteKey(CompetitionChallengeMatchSwitch.ConfirmKey);
            Preferences.Save();
        }));
    }
}
