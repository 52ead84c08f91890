using Quorvin.Model;

namespace Quorvin.SuccessCardGame;

/// The starting data of a card game. The scripts only read the server's answer.
/// <param name="SpecialDeckList">The cards of the special practices, of which the scripts only know the ids.</param>
/// <param name="Version">The version of the scripts with which the run began; empty for a new one.</param>
public sealed record SuccessCardInitialData(
    IReadOnlyList<SuccessPlanningCard> SpecialDeckList, IReadOnlyList<PartnerCharacterEncounter> PartnerCharacterEncounters,
    IReadOnlyList<EpisodeEncounter> EpisodeEncounters, string responseText, string? Version = null)
{
    const int SupporterPlace = 9;

    /// <param name="responseText">The server's original answer.</param>
    /// <param name="girls">The line-up and the supporter, used for display.</param>
    public static SuccessCardInitialData Of(
        StoryStartResponse response, string responseText, string? version = null, IReadOnlyList<Character?>? girls = null)
    {
        foreach (var partner in response.partnerCharacterEncounters) partner.Follow(response.rules ?? new());
        return new(
            [.. response.specialDeckCards.Select((card, place) => new SuccessPlanningCard(card, girls?.ElementAtOrDefault(place), place == SupporterPlace))],
            response.partnerCharacterEncounters, response.episodeEncounters, responseText, version);
    }
}
