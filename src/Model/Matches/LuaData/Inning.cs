/*
 * Gives typed access to the scripts' table for the half-inning in play. Child tables such as
 * ground and the two teams are wrapped anew on each access, while BeforeAtBat and Out run script
 * functions instead of reading a stored value.
 */
using Quorvin.Scripting;

namespace Quorvin.Match.NeoLogic.LuaData;

/// The current half-inning.
public sealed class Inning(LuaObject lua) : LuaView(lua)
{
    public int inningScore => Lua.Int("inningScore");
    public Ground ground => new(Lua.Child("ground"));
    public Team defenceTeam => new(Lua.Child("defenceTeam"));
    public Team offenceTeam => new(Lua.Child("offenceTeam"));
    public InningNumber inningNumber => new(Lua.Child("inningNumber"));
    public bool change => Lua.Bool("change"); // the half is over
    public bool atBatLoaded => Lua.Bool("atBatLoaded");
    public bool batterNext => Lua.Bool("batterNext"); // a runner's step is complete, and the batter's comes next
    public bool doBaseStealThisAtBat => Lua.Bool("doBaseStealThisAtBat");
    public AtBatInfo atBatInfo => new(Lua.Child("atBatInfo"));

    public void BeforeAtBat() => Lua.Call("BeforeAtBat");
    public int Out() => LuaObject.To<int>(Lua.Call("Out"));
}
