using System.Numerics;

namespace Quorvin.Scene;

/// The result of a swing.
/// <param name="Distance">In meters.</param>
/// <param name="ToLeft">The direction of the ball.</param>
public readonly record struct BattingResult(BattingResult.Kind Result, float Distance = 0, bool ToLeft = false)
{
    public enum Kind { Missed, Hit, Foul, HomeRun }

    /// Seconds before it's too late; an earlier swing always misses.
    public const float EarliestSwing = 0.2f;

    /// The middle of the time span for home runs.
    public const float BestMoment = 0.02f;

    const float Longest = 150, HomeRunFrom = 105, Contact = 0.05f, CleanContact = 1.05f;

    /// <param name="swing">The position of the bat, and <paramref name="ball"/> that of the ball: both as fractions of the zone, from its middle.</param>
    /// <param name="timing">Seconds until it's too late.</param>
    public static BattingResult Of(Vector2 swing, Vector2 ball, float timing)
    {
        float off = Vector2.DistanceSquared(swing, ball);
        if (timing is < 0 or > EarliestSwing || off > Contact) return new(Kind.Missed);
        float unclean = MathF.Exp(3 * off), distance = Longest * MathF.Exp(-9 * (timing + off));
        return new(distance <= HomeRunFrom ? Kind.Hit : unclean < CleanContact ? Kind.HomeRun : Kind.Foul, distance, swing.X >= ball.X);
    }
}
