namespace Quorvin.Match.Game.Play;

using System.Numerics;

/// What a fielder does with a ball.
/// <param name="Spot">Where she meets it.</param>
/// <param name="Arrives">When the ball is there, as a share of the play.</param>
/// <param name="Motion">Her motion at that point.</param>
public sealed record FieldersPart(Vector2 Spot, float Arrives, string Motion)
{
    public Action? Arrived { get; init; }

    /// The target of her throw, if she throws.
    public Vector2? ThrowsTo { get; init; }

    /// The ball passes her, and she gets it here.
    public Vector2? ChasesTo { get; init; }

    /// Her motion before she starts to run.
    public string? First { get; init; }

    /// Her motion while she waits there for the ball. Without one, she arrives at the same time as the ball.
    public string? Awaits { get; init; }

    /// When she begins to celebrate. The half is over then, and she doesn't return to her place.
    public float? CheersAt { get; init; }

    /// Where she has the ball at the end. From here she throws it or returns.
    public Vector2 End => ChasesTo ?? Spot;

    /// She dives for the ball, and only gets up to throw.
    public bool IsDive { get; init; }
}
