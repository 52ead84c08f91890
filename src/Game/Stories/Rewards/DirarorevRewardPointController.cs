/*
 * Animates one point total from its old to its new value. Prepare stores the target and the
 * direction and shows the old number; Fire then plays the change and ends in SkipToLastFrame. A
 * tap can call SkipToLastFrame earlier, so the final picture is set there alone and is the same on
 * both ways. Prepare must come first, because the other methods rely on status and resultPoint.
 */
using System.Collections;
using System.Numerics;
using SkiaSharp;

namespace Quorvin.Dirarorev;

/// The points of one kind. The change moves up or down beside the number before it is added.
public sealed class DirarorevRewardPointController : Component
{
    public enum PointStatus { Normal, Up, Down }

    const int PointMinimum = 0, PointMaximum = 99999;
    const float IntervalFromAnimationToPointChange = 0.25f, AnimationTime = 0.8f, Way = 14, Beside = 72, BesideArrow = 112, Unchanged = 0.4f;
    static readonly SKColor UpColor = Theme.Color("grass.500"), DownColor = Theme.Color("danger.fill");

    [Layout] readonly Text textPoint = null!, textChange = null!;
    [Layout] readonly SceneObject imageArrowUp = null!, imageArrowDown = null!;

    PointStatus status;
    int resultPoint;

    public void Prepare(int currentPoint, int rewardPoint)
    {
        status = rewardPoint > 0 ? PointStatus.Up : rewardPoint < 0 ? PointStatus.Down : PointStatus.Normal;
        // The total is limited, but the change is shown in full: 99,990 with a reward of 20 ends
        // at 99,999 beside "+20".
        resultPoint = Math.Clamp(currentPoint + rewardPoint, PointMinimum, PointMaximum);
        textPoint.Value = $"{currentPoint:N0}";
        textPoint.Color = Theme.Color("ink.text");
        textChange.Value = rewardPoint > 0 ? $"+{rewardPoint}" : $"{rewardPoint}";
        textChange.Object.Active = imageArrowUp.Active = imageArrowDown.Active = false;
        // Takes back the dimming that SkipToLastFrame leaves on an unchanged kind.
        Get<Group>()!.Alpha = 1;
    }

    public IEnumerator Fire()
    {
        if (status != PointStatus.Normal)
        {
            float sign = status == PointStatus.Up ? 1 : -1;
            textChange.Object.Active = true;
            textChange.Color = status == PointStatus.Up ? UpColor : DownColor;
            // A gain moves from y -14 to 14, a loss from 14 to -14.
            textChange.Rect.Position = new(Beside, -sign * Way);
            textChange.Rect.MoveTo(new Vector2(Beside, sign * Way), AnimationTime).Ease(Ease.OutCubic);
            yield return Wait.Seconds(IntervalFromAnimationToPointChange);
            ShowResult();
            textPoint.Rect.PunchScale(new(0.2f), 0.3f, swings: 1);
            // The number changes after 0.25 of the 0.8 seconds; this waits for the other 0.55,
            // until the movement is over.
            yield return Wait.Seconds(AnimationTime - IntervalFromAnimationToPointChange);
        }
        SkipToLastFrame();
    }

    void ShowResult()
    {
        textPoint.Value = $"{resultPoint:N0}";
        if (status != PointStatus.Normal) textPoint.Color = status == PointStatus.Up ? UpColor : DownColor;
    }

    public void SkipToLastFrame()
    {
        ShowResult();
        textChange.Object.Active = status != PointStatus.Normal;
        // A movement that is still running would overwrite the position set next.
        textChange.Object.KillTweens();
        textChange.Rect.Position = new(BesideArrow, 0);
        // ShowResult has just given the number its final color, so the change takes the same one.
        textChange.Color = textPoint.Color;
        imageArrowUp.Active = status == PointStatus.Up;
        imageArrowDown.Active = status == PointStatus.Down;
        if (status == PointStatus.Normal) Get<Group>()!.Alpha = Unchanged;
    }
}
