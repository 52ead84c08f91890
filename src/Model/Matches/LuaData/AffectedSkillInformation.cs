using Quorvin.Scripting;

namespace Quorvin.Match.NeoLogic.LuaData;

/// A skill that works on somebody, and whose it is.
public sealed class AffectedSkillInformation(LuaObject lua) : LuaView(lua)
{
    public Character sourceCharacter => new(Lua.Child("sourceCharacter"));
    public bool ally => Lua.Bool("ally");
    public Skill skill => new(Lua.Child("skill"));
}
