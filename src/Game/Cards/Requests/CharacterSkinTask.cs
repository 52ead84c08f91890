/*
 * Sends the chosen skin to the server, then writes it to the local card if the player's cards
 * still include it.
 */
namespace Quorvin.Network;

/// Dresses a card in the picture of another.
public class CharacterSkinTask(ulong characterId, int skinCharacterId) : ApiTask(Put, $"/characters/{characterId}/skins")
{
    protected override void PrepareRequest() => AddRequestBody("skinCharacterId", skinCharacterId);

    protected override void UpdateModel()
    {
        if (Player.Character.GetCharacterById(characterId) is { } character) character.skinCharacterId = skinCharacterId;
    }
}
