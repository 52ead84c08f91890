using Quorvin.Model;

namespace Quorvin.Scene.OrderFormation.Logic;

/// A line-up that is stronger than the saved one.
/// <param name="Gain">What the team's strength gains.</param>
public sealed record LineUpProposal(List<TeamCharacter> Cells, int Gain)
{
    /// Null when more changes than one girl's place.
    public Substitution? Substitution { get; init; }
}
