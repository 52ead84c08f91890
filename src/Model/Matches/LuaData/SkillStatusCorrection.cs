/*
 * Asks the scripts for the correction of an attribute and passes a fallback value along.
 */
using Quorvin.Scripting;

namespace Quorvin.Match.NeoLogic.LuaData;

public sealed class SkillStatusCorrection(LuaObject lua) : LuaView(lua)
{
    public double Get(string attribute, double otherwise) => Lua.Call("Get", attribute, otherwise).Number;
}
