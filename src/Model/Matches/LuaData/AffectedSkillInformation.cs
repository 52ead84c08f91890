using Quorvin.Scripting;

namespace Quorvin.Match.NeoLogic.LuaData;

/// A skill with an effect on a player, and its owner.
public sealed class AffectedSkillInformation(LuaObject lua) : LuaView(lua)
{
    public Character sourceCharacter => new(Lua.Child("sourceCharacter"));
    public bool ally => Lua.Bool("ally");
    public Skill skill => new(Lua.Child("skill"));
}
