using Quorvin.Scripting;

namespace Quorvin.Match.NeoLogic.LuaData;

/// The effect of an order. Only the scripts use its contents.
public sealed class ProbabilityEffect(LuaObject lua) : LuaView(lua);
