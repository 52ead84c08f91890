/*
 * Sends the cards to be used up for an awakening, then swaps cards in the player's data: the used
 * ones and the old card go, the answered one comes in. An answer without a card changes nothing.
 */
using Quorvin.Model;

namespace Quorvin.Network;

/// Wakes what slumbers in a card. She comes back as another one.
public class CharactersAwakeTask(ulong characterId, int awakeningId, IEnumerable<ulong> characterStuffs)
    : ApiTask<CharactersAwake>(Put, $"/characters/{characterId}/awakenings/{awakeningId}")
{
    public Character? Character => Answer?.character;

    protected override void PrepareRequest() => AddRequestBody("character_stuffs", characterStuffs);

    protected override void UpdateModel()
    {
        if (Answer?.character is not { } awakened) return;
        // Removing comes before adding; the other way round, an awakened card that kept the old id
        // would be removed again.
        foreach (ulong id in characterStuffs.Append(characterId)) Player.Character.Remove(id);
        Player.Character.Characters.Add(awakened);
        if (Answer.user is { } user) Player.User.Set(new() { user = user });
        foreach (var item in Answer.items ?? []) Player.Item.AddOrUpdateItem(item);
        MarketingService.TrackEvent(MarketingDefine.TrackEvent.ExecuteCharacterAwake);
    }
}
