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

    /// The girl's own cards come first, then the strongest.
    public static List<SupporterCandidate> For(TrustNode node) =>
    [
        .. All(node).OrderByDescending(candidate => candidate.Character.CharacterProfileId == node.characterProfileId)
            .ThenByDescending(candidate => candidate.Evaluation)
            .ThenByDescending(candidate => candidate.Character.ProfileMaster?.priority).ThenByDescending(candidate => candidate.Compatibility),
    ];

    /// The weakest of them who will do: the others are needed at harder places, and second cards in training.
    /// <param name="candidates">As they come from <see cref="For(TrustNode)"/>.</param>
    public static Character? Propose(IEnumerable<SupporterCandidate> candidates, TrustNode node) =>
        candidates.Where(candidate => candidate.IsFree && candidate.Passes(node)).Reverse().OrderBy(candidate => candidate.IsSpare).FirstOrDefault()?.Character;

    /// Somebody for every free place on the boards of these girls, each asked only once.
    public static List<(TrustNode Place, Character Supporter)> For(IEnumerable<PlayerCharacterProfile> girls)
    {
        List<(TrustNode, Character)> found = [];
        HashSet<int> asked = [];
        var places = girls.SelectMany(girl => girl.TrustNodes).Where(node => node is { isOpen: true, IsEmpty: true });
        foreach (var place in places.Select(node => node.Master).OfType<TrustNode>())
        {
            if (Propose(For(place).Where(candidate => !asked.Contains(candidate.Character.characterId)), place) is not { } supporter) continue;
            asked.Add(supporter.characterId);
            found.Add((place, supporter));
        }
        return found;
    }

    /// One after another, for whoever needs only some. Those in the reserve count, too.
    public static IEnumerable<SupporterCandidate> All(TrustNode node)
    {
        var cards = Player.Character.Characters.Concat(Player.Warehouses.Characters).ToArray();
        var supporters = Player.CharacterProfiles.GetAllSupporterIds().ToHashSet();
        var supporting = cards.Where(card => supporters.Contains(card.id)).Select(card => card.characterId).ToHashSet();
        var best = cards.GroupBy(card => card.CharacterMaster?.groupId).Select(same => same.MaxBy(card => card.Evaluation.EvaluationScoreRaw)).ToHashSet();
        foreach (var card in cards)
        {
            var (tier, evaluation) = Manager.Master.TrustNodeCharacterCompatibility.Get(node.characterProfileId, card.WithoutBonds());
            yield return new(card, tier, evaluation, supporting.Contains(card.characterId), supporters.Contains(card.id), !best.Contains(card));
        }
    }
}
