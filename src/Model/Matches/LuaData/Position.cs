/*
 * Reads who sits on the bench, who pinch-hits and who catches; the last two are null if the
 * scripts name nobody.
 */
using Quorvin.Scripting;

namespace Quorvin.Match.NeoLogic.LuaData;

public sealed class Position(LuaObject lua) : LuaView(lua)
{
    public List<Character> benches => Lua.List("benches", member => new Character(member));
    public Character? pinchHitter => Of("pinchHitter", member => new Character(member));

    public Character? Catcher() => Of(Lua.Call("Catcher"), member => new Character(member));
}
