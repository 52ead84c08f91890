using Quorvin.Model;

namespace Quorvin.SuccessCardGame;

/// What a card game begins with. The scripts read the answer of the server alone.
/// <param name="SpecialDeckList">The cards of the special practices; the scripts know only their numbers.</param>
public sealed record SuccessCardInitialData(
    IReadOnlyList<SuccessPlanningCard> SpecialDeckList, IReadOnlyList<PartnerCharacterEncounter> PartnerCharacterEncounters,
    IReadOnlyList<EpisodeEncounter> EpisodeEncounters, string responseText);
