/*
 * Reads the state of a scarecrow match from the scripts: the current enemy level and batting
 * count, the maximum values, and effect texts, which are an empty array if missing.
 */
using Quorvin.Scripting;

namespace Quorvin.Match.NeoLogic.LuaData;

public sealed class Scarecrow(LuaObject lua) : LuaView(lua)
{
    public int currentEnemyLevel => Lua.Int("currentEnemyLevel");
    public int currentBattingCount => Lua.Int("currentBattingCount");
    public int maxCount => Lua.Int("maxCount");
    public int maxEnemyLevel => Lua.Int("maxEnemyLevel");
    public string[] effectInformation => Lua.Get<string[]>("effectInformation") ?? [];
}
