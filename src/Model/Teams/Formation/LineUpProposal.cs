using Quorvin.Model;

namespace Quorvin.Scene.OrderFormation.Logic;

/// A line-up that is stronger than the saved one.
/// <param name="Gain">The gain in strength.</param>
public sealed record LineUpProposal(List<TeamCharacter> Cells, int Gain)
{
    /// Null when more than one girl is replaced.
    public Substitution? Substitution { get; init; }
}
