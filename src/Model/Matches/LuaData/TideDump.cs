/*
 * Pairs the momentum of the player's side with the enemy's, as AtBatInfo exposes it.
 */
using Quorvin.Scripting;

namespace Quorvin.Match.NeoLogic.LuaData;

public sealed class TideDump(LuaObject lua) : LuaView(lua)
{
    public TideInfo player => new(Lua.Child("player"));
    public TideInfo enemy => new(Lua.Child("enemy"));
}
