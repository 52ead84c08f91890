namespace Quorvin.Model;

/// A helper for a position that the player has left empty.
public class AdventureDefaultOrderCharacterInfo
{
    public ulong id;
    public int characterId;
    public int level;
    public int battingOrder;
    public int position;
    public int pitcherTurn;
    public bool isCaptain;

    public Character? CreatDummy() => Manager.Master.Character.Get(characterId)?.CreateCharacter(level);
}
