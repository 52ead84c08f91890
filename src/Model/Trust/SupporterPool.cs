using Quorvin.Model.Master;
using Quorvin.Scene.Order;

namespace Quorvin.Model;

/// All cards that might support somebody, as they are now. Those in the reserve count, too.
/// <param name="forPlayer">She may choose whom only the game has placed elsewhere.</param>
/// <param name="leaving">Cards that are about to go.</param>
public sealed class SupporterPool(bool forPlayer = false, IReadOnlyCollection<ulong>? leaving = null)
{
    readonly Character[] cards = [.. Player.Character.Characters.Concat(Player.Warehouses.Characters).Where(card => leaving?.Contains(card.id) != true)];
    readonly HashSet<ulong> supporters = [.. (Player.CharacterProfiles.Data?.Supporters(forPlayer ? false : null) ?? []).Except(leaving ?? [])];
    readonly Dictionary<Character, int> strengths = [];

    HashSet<int> Supporting => field ??= [.. cards.Where(card => supporters.Contains(card.id)).Select(card => card.characterId)];

    // Whom the club needs anyway can't be used up or sent away.
    HashSet<Character> Staying => field ??= [.. cards.Where(card => PlayerClubLife.I.HoldOn(card) != Hold.None)];

    // A worse card of the same kind could take her beyond her limits.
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

    /// Whom nobody will miss elsewhere, and of these the weakest who will do: the others are needed at harder places.
    /// <param name="candidates">As they come from <see cref="For(TrustNode)"/>.</param>
    public Character? Propose(IEnumerable<SupporterCandidate> candidates, TrustNode node) =>
        candidates.Where(candidate => candidate.IsFree && candidate.Passes(node)).Select(candidate => candidate.Character).Reverse()
            .OrderByDescending(Staying.Contains).ThenByDescending(Best.Contains).FirstOrDefault();

    /// Somebody for every free place on the boards of these girls, each asked only once. The hardest places choose first.
    public List<(TrustNode Place, Character Supporter)> For(IEnumerable<PlayerCharacterProfile> girls) =>
        Fill(girls.SelectMany(girl => girl.TrustNodes).Where(node => node is { isOpen: true, IsEmpty: true }));

    /// Somebody for every place that one of those who are about to go has got from the game.
    public List<(TrustNode Place, Character Supporter)> InsteadOfLeaving() => Fill(PlacesOfLeaving);

    /// The girls who lose a supporter then, since nobody else will do.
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

    // One after another, for whoever needs only some.
    IEnumerable<SupporterCandidate> All(TrustNode node) => cards.Select(card =>
    {
        var (tier, evaluation) = Manager.Master.TrustNodeCharacterCompatibility.Get(node.characterProfileId, card, StrengthOf(card));
        return new SupporterCandidate(card, tier, evaluation, Supporting.Contains(card.characterId), supporters.Contains(card.id));
    });

    int StrengthOf(Character card) =>
        strengths.TryGetValue(card, out int known) ? known : strengths[card] = new SceneEvaluationRankCalculator(card.WithoutBonds()).EvaluationScore;
}
