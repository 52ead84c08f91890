using Quorvin.Scripting;

namespace Quorvin.Match.NeoLogic.LuaData;

/// The momentum of the match.
public sealed class Tide(LuaObject lua) : LuaView(lua)
{
    public int rawTide => Lua.Int("rawTide");

    /// The most important recent play that has raised it, if any.
    public string Cause => Lua.Get<string>("cause") ?? "";

    public int CurrentTide() => LuaObject.To<int>(Lua.Call("CurrentTide"));
    public int CurrentTier() => LuaObject.To<int>(Lua.Call("CurrentTier"));
}
