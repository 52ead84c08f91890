using System.Numerics;

namespace Quorvin.Scene.OrderFormation.UI;

/// Opens the comparison on the side that the player doesn't need.
public sealed class ReplaceCompareViewMovingController : ViewMovingController
{
    [Layout] readonly int rightOffset = 0;

    ReplaceCompareView View => field ??= Get<ReplaceCompareView>()!;

    public override Vector2 DefaultPosition =>
        base.DefaultPosition + new Vector2(View.CurrentViewSide == ReplaceCompareView.ViewSide.Right ? rightOffset : 0, 0);

    public override void Enter()
    {
        var side = View.CurrentViewSide == ReplaceCompareView.ViewSide.Right ? MoveMode.SlideRight : MoveMode.SlideLeft;
        if (side != CurrentMoveMode)
        {
            CurrentMoveMode = side;
            StartAway();        // so that it doesn't move across the field
        }
        base.Enter();
        Settle();
    }
}
