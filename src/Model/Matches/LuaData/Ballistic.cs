/*
 * Reads a hit ball's path from its script table; a missing direction becomes an empty string.
 */
using Quorvin.Scripting;

namespace Quorvin.Match.NeoLogic.LuaData;

public sealed class Ballistic(LuaObject lua) : LuaView(lua)
{
    public string direction => Lua.Get<string>("direction") ?? "";
    public int angle => Lua.Int("angle");
    public int area => Lua.Int("area");
}
