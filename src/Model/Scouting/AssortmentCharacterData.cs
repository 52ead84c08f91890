/*
 * Turns one slot of the dream nine into a card, created at the stored level and then given the id
 * of the player's card and the stored skills.
 */
namespace Quorvin.Model.AssortmentOrderGacha;

public class AssortmentCharacterData
{
    public OrderCharacterData? character;
    public List<Skill> skills = [];

    /// <summary>
    /// Built anew on each read; null for an empty slot or if no card could be created.
    /// </summary>
    public Character? Model
    {
        get
        {
            if (character == null) return null;
            var card = Manager.Master.Character.CreateCharacterByCharacterId(character.characterId, character.level);
            if (card != null) (card.id, card.skills) = (character.userCharacterId, skills);
            return card;
        }
    }
}
