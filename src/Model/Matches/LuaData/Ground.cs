/*
 * Asks the scripts who stands on each base and wraps the answer in a Character, or gives null for
 * an empty base.
 */
using Quorvin.Scripting;

namespace Quorvin.Match.NeoLogic.LuaData;

/// The runners on the bases.
public sealed class Ground(LuaObject lua) : LuaView(lua)
{
    public Character? First() => Runner("First");
    public Character? Second() => Runner("Second");
    public Character? Third() => Runner("Third");

    Character? Runner(string method) => Of(Lua.Call(method), runner => new Character(runner));
}
