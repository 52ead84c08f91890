namespace Quorvin.Lua;

/// An error in a script.
/// <param name="place">Module and line, as in "team:12".</param>
public sealed class LuaException(string message, string? place = null) : Exception(place == null ? message : $"{place}: {message}")
{
    public bool HasPlace => place != null;
}
