using Quorvin.Model.Master;
using Quorvin.Scene.Order;

namespace Quorvin.Model;

/// All cards that might support somebody, as they are now. Those in the reserve count, too.
public sealed class SupporterPool
{
    readonly Character[] cards = [.. Player.Character.Characters, .. Player.Warehouses.Characters];
    readonly HashSet<ulong> supporters = [.. Player.CharacterProfiles.GetAllSupporterIds()];
    readonly HashSet<int> supporting;
    readonly HashSet<Character> best;
    readonly Dictionary<Character, int> strengths = [];

    public SupporterPool()
    {
        supporting = [.. cards.Where(card => supporters.Contains(card.id)).Select(card => card.characterId)];
        best = [.. cards.GroupBy(card => card.CharacterMaster?.groupId).Select(same => same.MaxBy(card => card.Evaluation.EvaluationScoreRaw)!)];
    }

    /// One after another, for whoever needs only some.
    public IEnumerable<SupporterCandidate> All(TrustNode node) => cards.Select(card =>
    {
        var (tier, evaluation) = Manager.Master.TrustNodeCharacterCompatibility.Get(node.characterProfileId, card, StrengthOf(card));
        return new SupporterCandidate(card, tier, evaluation, supporting.Contains(card.characterId), supporters.Contains(card.id), !best.Contains(card));
    });

    /// The girl's own cards come first, then the strongest.
    public List<SupporterCandidate> For(TrustNode node) =>
    [
        .. All(node).OrderByDescending(candidate => candidate.Character.CharacterProfileId == node.characterProfileId)
            .ThenByDescending(candidate => candidate.Evaluation)
            .ThenByDescending(candidate => candidate.Character.ProfileMaster?.priority).ThenByDescending(candidate => candidate.Compatibility),
    ];

    /// Somebody for every free place on the boards of these girls, each asked only once.
    public List<(TrustNode Place, Character Supporter)> For(IEnumerable<PlayerCharacterProfile> girls)
    {
        List<(TrustNode, Character)> found = [];
        HashSet<int> asked = [];
        var places = girls.SelectMany(girl => girl.TrustNodes).Where(node => node is { isOpen: true, IsEmpty: true });
        foreach (var place in places.Select(node => node.Master).OfType<TrustNode>())
        {
            if (SupporterCandidate.Propose(For(place).Where(candidate => !asked.Contains(candidate.Character.characterId)), place) is not { } supporter) continue;
            asked.Add(supporter.characterId);
            found.Add((place, supporter));
        }
        return found;
    }

    int StrengthOf(Character card) =>
        strengths.TryGetValue(card, out int known) ? known : strengths[card] = new SceneEvaluationRankCalculator(card.WithoutBonds()).EvaluationScore;
}
