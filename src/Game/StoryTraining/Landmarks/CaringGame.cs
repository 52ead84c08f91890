/*
 * Shows the status of the model as a picture and the balance of two experience values as a
 * position on a gauge. ShowNow reads everything from the model; Refresh calls it and then punches
 * the picture.
 */
using System.Collections;

namespace Quorvin.SuccessCardGame.UI.Landmark;

/// A landmark: a flower bed that changes with the girls who care for it, to the left for flower, to the right for wind.
public sealed class CaringGame : SuccessLandmarkController
{
    const int LeftGrown = 13, RightGrown = 14, BothGrown = 15;
    const float Middle = 0.5f, Grown = 0.38f, Lean = 0.33f, Faint = 0.2f, BlinkTime = 2;

    [Layout] readonly Image statusIcon = null!;
    [Layout] readonly Group gauge = null!;

    Tween? blink;

    protected override void ShowNow()
    {
        int status = Model.TargetNumber("status");
        statusIcon.Picture = Picture.Find($"ui/training/landmarks/1-{status}");
        // Grown states have fixed places. Otherwise the difference counts: with windExp 6,
        // flowerExp 2 and requireExp 8, the share is 0.5 + 0.33 * 4 / 8 = 0.665. Math.Max prevents
        // a division by zero.
        float share = status switch
        {
            LeftGrown => Middle - Grown,
            RightGrown or BothGrown => Middle + Grown,
            _ => Middle + Lean * (Model.TargetNumber("windExp") - Model.TargetNumber("flowerExp")) / Math.Max(1, Model.TargetNumber("requireExp")),
        };
        gauge.Rect.AnchorMin = gauge.Rect.AnchorMax = new(share, 0.5f);
        // Refresh comes through here again, and ??= keeps it from starting a second fade over the
        // first.
        if (status == BothGrown) blink ??= gauge.FadeTo(Faint, BlinkTime).Ease(Ease.InOutQuint).Loop(-1, Loops.Yoyo);
    }

    protected override IEnumerator Refresh()
    {
        ShowNow();
        yield return statusIcon.Rect.PunchScale(new(0.15f), ChangeTime, 1, 0);
    }
}
