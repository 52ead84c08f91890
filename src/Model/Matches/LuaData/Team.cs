using Quorvin.Scripting;

namespace Quorvin.Match.NeoLogic.LuaData;

public sealed class Team(LuaObject lua) : LuaView(lua)
{
    public Order order => new(Lua.Child("order"));
    public int score => Lua.Int("score");
    public int? fieldersOrder => Lua.Find("given")?.Find("fielder")?.Get<int?>("groupId"); // for this batter
    public bool Bunts => Lua.Find("orders")?.Bool("bunt") == true; // this batter
    public bool Steals => Lua.Find("orders")?.Bool("steal") == true; // the runner on first, before this batter
    public bool PicksOff => Lua.Find("orders")?.Table["pickOff"].IsNumber == true; // the rivals' one
    public bool GuardsLead => Lua.Find("note") is { } note && note.Bool("autoSub") && note.Bool("forceSafe"); // with a closer in the last inning

    /// The bench notes let the team bring her in by itself.
    public bool MayRelieveBy(Character pitcher) => Lua.Find("note") is { } note && note.Bool("autoSub")
        && (pitcher.PitcherTurn > 0 || note.Bool("pickUnregisteredPitcher"));

    public int energyAnInning => Lua.Int("energyAnInning");
    public int repaid => Lua.Int("repaid"); // energy of orders that weren't needed

    /// The same for one order before this batter.
    public int RepaidFor(int group) => Lua.Find("idle")?.Table[group] is { IsNumber: true } back ? (int)back.Number : 0;

    public MatchDetail? ToMatchDetailData() => LuaObject.To<MatchDetail>(Lua.Call("ToMatchDetailData"));
}
