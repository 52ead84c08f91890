/*
 * Moves a cloud each frame by direction, speed and elapsed time, and wraps it horizontally once it
 * is beyond visibleRange.
 */
using System.Numerics;

namespace Quorvin.TownMap;

/// A cloud that drifts over the map, and reappears on the other side.
public sealed class MapCloudMove : Component
{
    const float FadeTime = 0.3f;

    [Layout] readonly Vector2 moveVector;
    [Layout] readonly float speed, visibleRange;

    protected override void OnFrame()
    {
        var position = Rect.Position + moveVector * speed * World.Delta;
        if (Math.Abs(position.X) > visibleRange)
        {
            // Drifting right (X above 0), it restarts at -visibleRange, at a random height within
            // half the parent's height above or below zero.
            position = new(-Math.Sign(moveVector.X) * visibleRange, (World.Random.NextSingle() - 0.5f) * Object.Parent!.Rect.Height);
            var cloud = Get<Image>()!;
            var color = cloud.Color;
            cloud.Color = color.WithAlpha(0);
            cloud.ColorTo(color, FadeTime);
        }
        Rect.Position = position;
    }
}
