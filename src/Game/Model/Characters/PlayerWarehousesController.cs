/*
 * Reads the stored cards, finding one by id through a CardList kept between calls and several by
 * profile through a scan.
 */
namespace Quorvin.Model;

/// The cards that the player has put away.
public class PlayerWarehousesController : PlayerModelController<PlayerCharacter>
{
    readonly CardList byId = new();

    public List<Character> Characters => Data?.characters ?? [];

    public override bool IsValid() => Data?.characters != null;

    /// <summary>
    /// Null without data; otherwise the current list is handed to byId on each call.
    /// </summary>
    public Character? GetCharacterById(ulong id) => Data?.characters is { } cards ? byId.Find(cards, id) : null;

    public List<Character> GetCharactersByProfileId(int id) => Characters.FindAll(character => character.CharacterProfileId == id);
}
