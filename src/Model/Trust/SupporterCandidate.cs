using Quorvin.Model.Master;

namespace Quorvin.Model;

/// A card that might support a girl at one place of her board.
/// <param name="Compatibility">How well they get on, 1 to 3.</param>
/// <param name="Evaluation">Her strength, as far as that counts.</param>
/// <param name="IsSameSupporterExist">A card of the same character supports somebody.</param>
/// <param name="IsTrustNodeTarget">This very card does.</param>
public sealed record SupporterCandidate(Character Character, int Compatibility, int Evaluation, bool IsSameSupporterExist, bool IsTrustNodeTarget)
{
    /// Neither she nor another card of the same character supports anybody yet.
    public bool IsFree => !IsSameSupporterExist && !IsTrustNodeTarget;

    public bool Passes(TrustNode node) => node.IsValid(Character.CharacterProfileId, Evaluation);
}
