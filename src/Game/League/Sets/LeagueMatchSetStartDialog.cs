using System.Collections;
using Quorvin.Characters;

namespace Quorvin.Dialog;

/// A set begins, with the player's captain in front of the others. The dialog closes by itself.
public sealed class LeagueMatchSetStartDialog : DialogBase<LeagueMatchSetStartDialog, LeagueMatchCrowd, bool>
{
    const string FinishStateName = "Completed";
    const int Front = 5;      // the captain stands in front of this figure

    [Layout] readonly Animator animator = null!;
    [Layout] readonly SmallFigure[] figures = null!;
    [Layout] readonly SmallFigure captain = null!;

    public override void Show(LeagueMatchCrowd crowd)
    {
        crowd.Show(figures);
        var (place, front) = (figures[crowd.CaptainIndex], figures[Front]);
        captain.Shot = captain.Shot with { Person = place.Shot.Person, Uniform = place.Shot.Uniform };
        place.Shot = place.Shot with { Person = front.Shot.Person, Uniform = front.Shot.Uniform };
        front.Object.Active = false;
        Run(Play());
    }

    IEnumerator Play()
    {
        yield return animator.WaitFor(FinishStateName);
        Close(false);
    }
}
