/*
 * Asks whether to go on and answers true or false, after Show has stored the tournament that the
 * skip setting will refer to.
 */
using Quorvin.Scene.Competition;

namespace Quorvin.Dialog;

/// Warns the player that other opponents bring no bonus.
public sealed class CompetitionFirstChallengeBonusConfirmDialog
    : DialogBase<CompetitionFirstChallengeBonusConfirmDialog, CompetitionFirstChallengeBonusConfirmDialog.Argument, bool>
{
    public sealed record Argument(int CompetitionId);

    [Layout] readonly Button okButton = null!, cancelButton = null!;
    [Layout] readonly Toggle skipToggle = null!;

    int competition;

    protected override void OnCreated()
    {
        okButton.OnOneClick(() =>
        {
            // The id limits the choice to this tournament. Confirming with the toggle off stores
            // 0, which clears an earlier choice; cancelling leaves it alone.
            CompetitionFirstChallengeBonusConfirmSkip.SkipCompetitionId = skipToggle.IsOn ? competition : 0;
            Close(true);
        });
        cancelButton.OnOneClick(() => Close(false));
    }

    public override void Show(Argument argument) => competition = argument.CompetitionId;
}
