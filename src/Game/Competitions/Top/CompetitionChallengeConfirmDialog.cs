using Quorvin.Scene.Competition;
using R3;

namespace Quorvin.Dialog;

/// Asks before the school takes on the best.
public sealed class CompetitionChallengeConfirmDialog : QuestionDialog<CompetitionChallengeConfirmDialog, int>
{
    [Layout] readonly Toggle skipToggle = null!;

    protected override void OnCreated()
    {
        base.OnCreated();
        Own(skipToggle.Changes.Subscribe(keeps =>
        {
            Preferences.SetFlag(CompetitionChallengeMatchSwitch.ConfirmKey, keeps);
            Preferences.Save();
        }));
    }
}
