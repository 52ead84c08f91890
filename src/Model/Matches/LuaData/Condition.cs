/*
 * Reads a player's condition as one whole number from its script table.
 */
using Quorvin.Scripting;

namespace Quorvin.Match.NeoLogic.LuaData;

public sealed class Condition(LuaObject lua) : LuaView(lua)
{
    public int value => Lua.Int("value");
}
