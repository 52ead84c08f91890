using Quorvin.Scripting;

namespace Quorvin.Match.NeoLogic.LuaData;

/// Who would stand somewhere else in the next half.
public sealed class NextFielder(LuaObject lua) : LuaView(lua)
{
    public Character Player => new(Lua.Child("player"));
    public int Position => Lua.Int("position");

    /// She hardly knows that place.
    public bool IsNew => Lua.Bool("isNew");

    /// Nor is there anybody else for it.
    public bool IsGap => Lua.Bool("isGap");
}
