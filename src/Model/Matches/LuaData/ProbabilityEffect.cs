using Quorvin.Scripting;

namespace Quorvin.Match.NeoLogic.LuaData;

/// What an order would change. Only the scripts look into it.
public sealed class ProbabilityEffect(LuaObject lua) : LuaView(lua);
