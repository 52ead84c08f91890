using System.Collections;

namespace Quorvin.Scene.Stair;

/// Scrolls the map until an object is visible.
public sealed class AutoMoveTo(TimelineChart? timelineChart, Rect? targetTransform, float moveDuration,
    AutoMoveTo.Alignment alignment = AutoMoveTo.Alignment.Center) : IOperatable
{
    public enum Alignment
    {
        Center, Left,

        /// Doesn't scroll if the object is already visible.
        InSight,
    }

    public IEnumerator Play()
    {
        if (!timelineChart.Alive() || targetTransform is not { Object.Destroyed: false }) yield break;
        bool finished = false;
        if (alignment == Alignment.InSight)
        {
            timelineChart.BringIntoSight(targetTransform, moveDuration);
            while (timelineChart is { InAutoMoving: true, Object.Destroyed: false }) yield return null;
            yield break;
        }
        if (alignment == Alignment.Left) timelineChart.AutoMoveToLeft(targetTransform, moveDuration, () => finished = true);
        else timelineChart.AutoMoveToCenter(targetTransform, moveDuration, () => finished = true);
        if (moveDuration == 0) timelineChart.ReturnToEnd(0);        // at once, or the stages would move away from under a press
        while (!finished && timelineChart.Alive()) yield return null;
    }
}
