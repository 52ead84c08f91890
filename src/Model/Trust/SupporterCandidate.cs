using Quorvin.Model.Master;

namespace Quorvin.Model;

/// A possible supporter for one place on a girl's board.
/// <param name="Compatibility">How well they get along, from 1 to 3.</param>
/// <param name="Evaluation">The part of her strength that counts.</param>
/// <param name="IsSameSupporterExist">Another card of the same girl is a supporter.</param>
/// <param name="IsTrustNodeTarget">This card is a supporter.</param>
public sealed record SupporterCandidate(Character Character, int Compatibility, int Evaluation, bool IsSameSupporterExist, bool IsTrustNodeTarget)
{
    /// No card of this girl is a supporter yet.
    public bool IsFree => !IsSameSupporterExist && !IsTrustNodeTarget;

    public bool Passes(TrustNode node) => node.IsValid(Character.CharacterProfileId, Evaluation);
}
