/*
 * Reads the player's cards, giving an empty list while there is no data, so callers need no null
 * check.
 */
namespace Quorvin.Model;

public class PlayerCharacterController : PlayerModelController<PlayerCharacter>
{
    public List<Character> Characters => Data?.characters ?? [];

    public override bool IsValid() => Data?.characters != null;

    /// <summary>
    /// Scans from the front and gives null when no card has the id.
    /// </summary>
    public Character? GetCharacterById(ulong id) => Characters.Find(character => character.id == id);
}
