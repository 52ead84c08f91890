/*
 * Holds one log entry of a scarecrow match: enemy level, type of play and count.
 */
namespace Quorvin.Match.NeoLogic.LuaData;

public sealed class ScarecrowScoreLog
{
    public int enemyLevel;
    public int playType;
    public int count;
}
