using Quorvin.Model.Master;

namespace Quorvin.Model;

/// A card that might support a girl at one place of her board.
/// <param name="Compatibility">How well they get on, 1 to 3.</param>
/// <param name="Evaluation">Her strength, as far as that counts.</param>
/// <param name="IsSameSupporterExist">A card of the same character supports somebody.</param>
/// <param name="IsTrustNodeTarget">This very card does.</param>
/// <param name="IsSpare">There is a better card of her kind, which could go beyond its limits with her.</param>
public sealed record SupporterCandidate(
    Character Character, int Compatibility, int Evaluation, bool IsSameSupporterExist, bool IsTrustNodeTarget, bool IsSpare)
{
    /// Neither she nor another card of the same character supports anybody yet.
    public bool IsFree => !IsSameSupporterExist && !IsTrustNodeTarget;

    public bool Passes(TrustNode node) => node.IsValid(Character.CharacterProfileId, Evaluation);

    /// The weakest of them who will do: the others are needed at harder places, and second cards in training.
    /// <param name="candidates">As they come from <see cref="SupporterPool.For(TrustNode)"/>.</param>
    public static Character? Propose(IEnumerable<SupporterCandidate> candidates, TrustNode node) =>
        candidates.Where(candidate => candidate.IsFree && candidate.Passes(node)).Reverse().OrderBy(candidate => candidate.IsSpare).FirstOrDefault()?.Character;
}
