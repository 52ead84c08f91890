namespace Quorvin.Match.NeoLogic.LuaData;

/// Somebody has turned the game for her side.
public sealed class TideBreak
{
    public int characterId;
    public bool isPlayer; // the player's side
}
