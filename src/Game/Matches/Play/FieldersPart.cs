namespace Quorvin.Match.Game.Play;

using System.Numerics;

/// What a fielder has to do with a ball.
/// <param name="Spot">Where she meets it.</param>
/// <param name="Arrives">When it is there, as a share of the play.</param>
/// <param name="Motion">What she does then.</param>
public sealed record FieldersPart(Vector2 Spot, float Arrives, string Motion)
{
    public Action? Arrived { get; init; }

    /// Where she throws it on, if she does.
    public Vector2? ThrowsTo { get; init; }

    /// It gets past her, and there she has it.
    public Vector2? ChasesTo { get; init; }

    /// What she does before she goes.
    public string? First { get; init; }

    /// How she awaits the ball there. Else she comes just in time.
    public string? Awaits { get; init; }

    /// The half is over then, and she stays where she is.
    public float? CheersAt { get; init; }

    /// From where she throws it, or goes back.
    public Vector2 End => ChasesTo ?? Spot;

    /// She has thrown herself at it, and gets up only to throw.
    public bool IsDive { get; init; }
}
