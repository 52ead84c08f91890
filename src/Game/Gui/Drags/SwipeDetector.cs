/*
 * Compares the movement of single drag events, not of the whole drag, with a minimum length for
 * each listed direction, and invokes the matching callback. The start of a drag arms the detector;
 * an event that goes far enough disarms it until the next start, and so does the end of the drag.
 */
using System.Numerics;

namespace Quorvin.GUI;

/// Reports a quick swipe over its area, once for each drag.
public sealed class SwipeDetector : Component, IPointerDrag
{
    public sealed class DetectCallback
    {
        public Action? UpCallback, DownCallback, RightCallback, LeftCallback;
    }

    bool detectAcceptable;

    /// The minimum distance between two pointer events, on a screen of the reference size.
    [Layout] readonly float detectMinLength = 10;
    [Layout] readonly Vector2 referenceResolution = Screen.Size;
    [Layout] readonly List<SwipeDirection> detectDirections = [];

    public DetectCallback? detectCallback { get; private set; }

    /// <summary>
    /// Grows with the screen: 10 at a reference width of 1000 becomes 20 on a screen 2000 wide.
    /// </summary>
    public float DetectMinLengthX => MathF.Abs(detectMinLength * Screen.Width / referenceResolution.X);
    public float DetectMinLengthY => MathF.Abs(detectMinLength * Screen.Height / referenceResolution.Y);

    public void SetCallback(DetectCallback? callback) => detectCallback = callback;

    public void OnDragStarted(PointerEvent e) => detectAcceptable = true;
    public void OnDragEnded(PointerEvent e) => detectAcceptable = false;

    public void OnDragged(PointerEvent e)
    {
        if (!detectAcceptable) return;
        // Without Distinct, a direction listed twice would invoke its callback twice for one
        // event.
        foreach (var direction in detectDirections.Distinct())
        {
            var (far, callback) = direction switch
            {
                SwipeDirection.Up => (e.Delta.Y > DetectMinLengthY, detectCallback?.UpCallback),
                SwipeDirection.Down => (-e.Delta.Y > DetectMinLengthY, detectCallback?.DownCallback),
                SwipeDirection.Right => (e.Delta.X > DetectMinLengthX, detectCallback?.RightCallback),
                _ => (-e.Delta.X > DetectMinLengthX, detectCallback?.LeftCallback),
            };
            if (!far) continue;
            // Comes before the callback and regardless of it, so a swipe that has none uses up the
            // drag too.
            detectAcceptable = false;
            callback?.Invoke();
        }
    }
}
