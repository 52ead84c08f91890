namespace Quorvin.Lua.Compiling;

/// A variable that functions share.
sealed class Cell(LuaValue value)
{
    public LuaValue Value = value;
}
