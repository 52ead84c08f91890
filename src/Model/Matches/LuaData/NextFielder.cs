using Quorvin.Scripting;

namespace Quorvin.Match.NeoLogic.LuaData;

/// A fielder who changes her position in the next half.
public sealed class NextFielder(LuaObject lua) : LuaView(lua)
{
    public Character Player => new(Lua.Child("player"));
    public int Position => Lua.Int("position");

    /// She has hardly any experience in that position.
    public bool IsNew => Lua.Bool("isNew");

    /// There is no better fielder for it either.
    public bool IsGap => Lua.Bool("isGap");
}
