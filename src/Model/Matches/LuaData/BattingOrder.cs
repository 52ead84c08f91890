/*
 * Asks the scripts' batting order for the player at an index, or null if there is none, and for
 * the index that follows.
 */
using Quorvin.Scripting;

namespace Quorvin.Match.NeoLogic.LuaData;

public sealed class BattingOrder(LuaObject lua) : LuaView(lua)
{
    public Character? Fetch(int from) => Of(Lua.Call("Fetch", from), member => new Character(member));
    public int GetNextIndex(int from) => LuaObject.To<int>(Lua.CallPlain("GetNextIndex", from));
}
