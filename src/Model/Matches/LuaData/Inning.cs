using Quorvin.Scripting;

namespace Quorvin.Match.NeoLogic.LuaData;

/// The half-inning that is being played.
public sealed class Inning(LuaObject lua) : LuaView(lua)
{
    public int inningScore => Lua.Int("inningScore");
    public Ground ground => new(Lua.Child("ground"));
    public Team defenceTeam => new(Lua.Child("defenceTeam"));
    public Team offenceTeam => new(Lua.Child("offenceTeam"));
    public InningNumber inningNumber => new(Lua.Child("inningNumber"));
    public bool change => Lua.Bool("change"); // the half is over
    public bool atBatLoaded => Lua.Bool("atBatLoaded");
    public bool batterNext => Lua.Bool("batterNext"); // a runner's step is over, and the batter's is still to come
    public bool doBaseStealThisAtBat => Lua.Bool("doBaseStealThisAtBat");
    public AtBatInfo atBatInfo => new(Lua.Child("atBatInfo"));

    public void BeforeAtBat() => Lua.Call("BeforeAtBat");
    public int Out() => LuaObject.To<int>(Lua.Call("Out"));
}
