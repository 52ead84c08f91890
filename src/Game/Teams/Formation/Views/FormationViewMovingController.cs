/*
 * Shifts the view sideways by offsetForReplace while the list of candidates is active.
 */
using System.Numerics;

namespace Quorvin.Scene.OrderFormation.UI;

/// Makes room for the list of candidates.
public sealed class FormationViewMovingController : ViewMovingController
{
    [Layout] readonly int offsetForReplace = 0;

    public override Vector2 DefaultPosition =>
        base.DefaultPosition + new Vector2(this.LineUpScreen?.CheckViewActive(ViewType.ReplaceList) == true ? offsetForReplace : 0, 0);

    public override void Enter()
    {
        base.Enter();
        // The base does nothing for a view that is already in place, but the list may have opened
        // or closed since.
        Settle();
    }
}
