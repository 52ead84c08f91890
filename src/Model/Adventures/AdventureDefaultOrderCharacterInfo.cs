namespace Quorvin.Model;

/// Fills a place that the player has left empty.
public partial class AdventureDefaultOrderCharacterInfo
{
    public ulong id;
    public int characterId;
    public int level;
    public int battingOrder;
    public int position;
    public int pitcherTurn;
    public bool isCaptain;
}
