using Quorvin.Model.Master;
using Quorvin.Scene.Order;

namespace Quorvin.Model;

/// All cards that can be supporters, including those in the reserve.
/// <param name="forPlayer">Includes supporters that the game has chosen for other places.</param>
/// <param name="leaving">Cards that are about to leave.</param>
public sealed class SupporterPool(bool forPlayer = false, IReadOnlyCollection<ulong>? leaving = null)
{
    readonly Character[] cards = [.. Player.Character.Characters.Concat(Player.Warehouses.Characters).Where(card => leaving?.Contains(card.id) != true)];
    readonly HashSet<ulong> supporters = [.. (Player.CharacterProfiles.Data?.Supporters(forPlayer ? false : null) ?? []).Except(leaving ?? [])];
    readonly Dictionary<Character, int> strengths = [];

    HashSet<int> Supporting => field ??= [.. cards.Where(card => supporters.Contains(card.id)).Select(card => card.characterId)];

    // Cards that can't be used up or removed, because the club needs them.
    HashSet<Character> Staying => field ??= [.. cards.Where(card => PlayerClubLife.I.HoldOn(card) != Hold.None)];

    // Cards with a worse duplicate, which could raise their limits.
    HashSet<Character> Best => field ??=
        [.. cards.GroupBy(card => card.CharacterMaster?.groupId).Select(same => same.MaxBy(card => card.Evaluation.EvaluationScoreRaw)!)];

    public bool HasAnybodyFor(TrustNode node) => All(node).Any(candidate => candidate.IsFree && candidate.Passes(node));

    /// The girl's own cards come first, then the strongest.
    public List<SupporterCandidate> For(TrustNode node) =>
    [
        .. All(node).OrderByDescending(candidate => candidate.Character.CharacterProfileId == node.characterProfileId)
            .ThenByDescending(candidate => candidate.Evaluation)
            .ThenByDescending(candidate => candidate.Character.ProfileMaster?.priority).ThenByDescending(candidate => candidate.Compatibility),
    ];

    /// Prefers cards that aren't needed elsewhere, and among these the weakest that is sufficient,
    /// because the others are needed for places with higher requirements.
    /// <param name="candidates">The result of <see cref="For(TrustNode)"/>.</param>
    public Character? Propose(IEnumerable<SupporterCandidate> candidates, TrustNode node) =>
        candidates.Where(candidate => candidate.IsFree && candidate.Passes(node)).Select(candidate => candidate.Character).Reverse()
            .OrderByDescending(Staying.Contains).ThenByDescending(Best.Contains).FirstOrDefault();

    /// A supporter for every free place on the boards of these girls, each used only once. Places with high requirements come first.
    public List<(TrustNode Place, Character Supporter)> For(IEnumerable<PlayerCharacterProfile> girls) =>
        Fill(girls.SelectMany(girl => girl.TrustNodes).Where(node => node is { isOpen: true, IsEmpty: true }));

    /// A replacement for every leaving supporter that the game had chosen.
    public List<(TrustNode Place, Character Supporter)> InsteadOfLeaving() => Fill(PlacesOfLeaving);

    /// The girls who lose a supporter without a replacement.
    public IEnumerable<int> Deserted =>
        PlacesOfLeaving.Select(node => node.Master).OfType<TrustNode>().Except(InsteadOfLeaving().Select(found => found.Place))
            .Select(place => place.characterProfileId).Distinct();

    IEnumerable<PlayerCharacterTrustNode> PlacesOfLeaving => (Player.CharacterProfiles.Data?.characterProfiles ?? []).SelectMany(girl => girl.TrustNodes)
        .Where(node => node is { isOpen: true, isFilledByGame: true } && leaving?.Contains(node.userCharacterId) == true);

    List<(TrustNode, Character)> Fill(IEnumerable<PlayerCharacterTrustNode> nodes)
    {
        List<(TrustNode, Character)> found = [];
        HashSet<int> asked = [];
        var places = nodes.Select(node => node.Master).OfType<TrustNode>()
            .OrderByDescending(place => place.requireCharacterProfileId != 0).ThenByDescending(place => place.requireCharacterEvaluation);
        foreach (var place in places)
        {
            if (Propose(For(place).Where(candidate => !asked.Contains(candidate.Character.characterId)), place) is not { } supporter) continue;
            asked.Add(supporter.characterId);
            found.Add((place, supporter));
        }
        return found;
    }

    // Evaluated lazily, because some callers only need the first ones.
    IEnumerable<SupporterCandidate> All(TrustNode node) => cards.Select(card =>
    {
        var (tier, evaluation) = Manager.Master.TrustNodeCharacterCompatibility.Get(node.characterProfileId, card, StrengthOf(card));
        return new SupporterCandidate(card, tier, evaluation, Supporting.Contains(card.characterId), supporters.Contains(card.id));
    });

    int StrengthOf(Character card) =>
        strengths.TryGetValue(card, out int known) ? known : strengths[card] = new SceneEvaluationRankCalculator(card.WithoutBonds()).EvaluationScore;
}
