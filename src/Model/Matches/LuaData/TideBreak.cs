namespace Quorvin.Match.NeoLogic.LuaData;

/// A player has turned the momentum for her side.
public sealed class TideBreak
{
    public int characterId;
    public bool isPlayer; // the player's side
}
