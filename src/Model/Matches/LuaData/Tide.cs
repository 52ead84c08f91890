using Quorvin.Scripting;

namespace Quorvin.Match.NeoLogic.LuaData;

/// How the mood of the game favours one side.
public sealed class Tide(LuaObject lua) : LuaView(lua)
{
    public int rawTide => Lua.Int("rawTide");

    /// The strongest of the plays that have just lifted it, if any.
    public string Cause => Lua.Get<string>("cause") ?? "";

    public int CurrentTide() => LuaObject.To<int>(Lua.Call("CurrentTide"));
    public int CurrentTier() => LuaObject.To<int>(Lua.Call("CurrentTier"));
}
