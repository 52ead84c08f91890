using Quorvin.Model;

namespace Quorvin.SuccessCardGame;

/// What a card game begins with. The scripts read the answer of the server alone.
/// <param name="SpecialDeckList">The cards of the special practices; the scripts know only their numbers.</param>
/// <param name="Version">Of the scripts by which the run began. A new one has none yet.</param>
public sealed record SuccessCardInitialData(
    IReadOnlyList<SuccessPlanningCard> SpecialDeckList, IReadOnlyList<PartnerCharacterEncounter> PartnerCharacterEncounters,
    IReadOnlyList<EpisodeEncounter> EpisodeEncounters, string responseText, string? Version = null)
{
    const int SupporterPlace = 9;

    /// <param name="responseText">The answer as it came.</param>
    /// <param name="girls">Of the line-up and the one who helps, for whoever shows them.</param>
    public static SuccessCardInitialData Of(
        StoryStartResponse response, string responseText, string? version = null, IReadOnlyList<Character?>? girls = null)
    {
        foreach (var partner in response.partnerCharacterEncounters) partner.Follow(response.rules ?? new());
        return new(
            [.. response.specialDeckCards.Select((card, place) => new SuccessPlanningCard(card, girls?.ElementAtOrDefault(place), place == SupporterPlace))],
            response.partnerCharacterEncounters, response.episodeEncounters, responseText, version);
    }
}
