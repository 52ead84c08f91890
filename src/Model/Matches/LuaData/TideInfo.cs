/*
 * Reads one side's momentum and its tier from a TideDump.
 */
using Quorvin.Scripting;

namespace Quorvin.Match.NeoLogic.LuaData;

public sealed class TideInfo(LuaObject lua) : LuaView(lua)
{
    public int tide => Lua.Int("tide");
    public int tier => Lua.Int("tier");
}
