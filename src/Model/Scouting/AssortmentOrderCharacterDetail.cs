/*
 * Describes one card of a friend's order and builds it from its master row at the given level.
 */
namespace Quorvin.Model.AssortmentOrderGacha;

public class AssortmentOrderCharacterDetail
{
    public int characterId;
    public int level;
    public int orderNum;
    public bool isUserCharacter; // one of the friend's own cards
    public Skill[]? skills;

    /// <summary>
    /// Null for an unknown id. If skills is null, the card keeps those that CreateCharacter gave
    /// it.
    /// </summary>
    public Character? GetCharacter()
    {
        var card = Manager.Master.Character.Get(characterId)?.CreateCharacter(level);
        if (card != null && skills != null) card.skills = [.. skills];
        return card;
    }
}
