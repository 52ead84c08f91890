/*
 * Holds the counts that belong to a whole side instead of one player.
 */
namespace Quorvin.Match.NeoLogic.LuaData;

public sealed class TeamResult
{
    public int doublePlay;
    public int maxHitCombo;
    public int score;
}
