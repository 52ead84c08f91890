/*
 * Raises a skill to the requested level and replaces the player's user and card with those of the
 * answer. Either may be missing, which leaves the old one in place.
 */
using Quorvin.Model;

namespace Quorvin.Network;

/// Raises a skill of a card.
/// <param name="withStars">Pays with stars instead of soul stones.</param>
public class CharactersSkillsTask(ulong characterId, int skillId, int levelTo, bool withStars)
    : ApiTask<CharactersSkills>(Put, $"/characters/{characterId}/skills/{skillId}")
{
    protected override void PrepareRequest()
    {
        AddRequestBody("levelTo", levelTo);
        AddRequestBody("resource", withStars ? 1 : 0);
    }

    protected override void UpdateModel()
    {
        if (Answer is not { } response) return;
        if (Player.User.Data is { } held && response.user != null) held.user = response.user;
        var characters = Player.Character.Characters;
        // The answered card takes over the old one's place, so the order of the list stays. It is
        // a new object: whoever still holds the old one doesn't see the raised skill. A card that
        // isn't in the list isn't added.
        if (response.character is { } raised && characters.FindIndex(character => character.id == raised.id) is >= 0 and var place) characters[place] = raised;
        MarketingService.TrackEvent(MarketingDefine.TrackEvent.ExecuteCharacterSkill);
    }
}
