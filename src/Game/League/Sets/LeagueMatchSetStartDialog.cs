using System.Collections;
using Quorvin.Characters;

namespace Quorvin.Dialog;

/// A set begins. It closes by itself.
public sealed class LeagueMatchSetStartDialog : DialogBase<LeagueMatchSetStartDialog, LeagueMatchCrowd, bool>
{
    const string FinishStateName = "Completed";

    [Layout] readonly Animator animator = null!;
    [Layout] readonly SmallFigure[] figures = null!;

    public override void Show(LeagueMatchCrowd crowd)
    {
        crowd.Show(figures);
        Run(Play());
    }

    IEnumerator Play()
    {
        yield return animator.WaitFor(FinishStateName);
        Close(false);
    }
}
