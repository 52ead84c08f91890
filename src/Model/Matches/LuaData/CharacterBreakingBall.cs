/*
 * Reads a breaking ball's id and its modBallSpeed from the script table on each access.
 */
using Quorvin.Scripting;

namespace Quorvin.Match.NeoLogic.LuaData;

public sealed class CharacterBreakingBall(LuaObject lua) : LuaView(lua)
{
    public int id => Lua.Int("id");
    public float modBallSpeed => Lua.Get<float>("modBallSpeed");
}
