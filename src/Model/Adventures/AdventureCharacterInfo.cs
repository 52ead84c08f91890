/*
 * Places one companion in the line-up; AdventureOrder converts it to and from TeamCharacter.
 */
namespace Quorvin.Model;

public class AdventureCharacterInfo
{
    public ulong userCharacterId;
    public int battingOrder;
    public int position;
    public int pitcherTurn;
    public bool isCaptain;
}
