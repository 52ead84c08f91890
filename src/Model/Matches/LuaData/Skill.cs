using Quorvin.Scripting;

namespace Quorvin.Match.NeoLogic.LuaData;

public sealed class Skill(LuaObject lua) : LuaView(lua)
{
    public int id => Lua.Int("id");
    public bool granted => Lua.Bool("granted"); // only for this match
    public Dictionary<string, int> probabilityDecreasedList => Lua.Get<Dictionary<string, int>>("probabilityDecreasedList") ?? [];

    /// It only has an effect when she is tired.
    public bool WaitsForTiredness => Lua.Bool("waitsForTiredness");

    public bool HasAttribute(string attributeName) => Lua.CallPlain("HasAttribute", Table, attributeName).Boolean;
}
