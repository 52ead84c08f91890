/*
 * Reads the number of the current inning from its script table.
 */
using Quorvin.Scripting;

namespace Quorvin.Match.NeoLogic.LuaData;

public sealed class InningNumber(LuaObject lua) : LuaView(lua)
{
    public int current => Lua.Int("current"); // starts at 1
}
