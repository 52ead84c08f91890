/*
 * Carries the card list behind both card controllers; a null list makes them invalid.
 */
namespace Quorvin.Model;

public class PlayerCharacter
{
    public List<Character>? characters;
}
