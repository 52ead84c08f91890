namespace Quorvin.Match.Game.Play;

using System.Numerics;

/// A part of the ball's way over the field. The ends are points on the ground, each with the height of the ball above it.
/// <param name="Height">How high the ball rises between them.</param>
/// <param name="Begin">As a share of the wait in which the ball is shown.</param>
public sealed record HitBallArc(Vector2 From, float FromHeight, Vector2 To, float ToHeight, float Height, float Begin, float End)
{
    public Vector2 Ground(float t) => Depth.Between(From, To, t);

    public Vector2 At(float t)
    {
        var ground = Ground(t);
        return ground + new Vector2(0, float.Lerp(FromHeight, ToHeight, t) + 4 * Height * t * (1 - t) * Depth.Growth(Ground(0.5f), ground));
    }

    public HitBallArc On(Vector2 to, float toHeight, float height, float end) => new(To, ToHeight, to, toHeight, height, End, end);
}
