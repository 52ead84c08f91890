using Quorvin.Scripting;

namespace Quorvin.Match.NeoLogic.LuaData;

public sealed class Team(LuaObject lua) : LuaView(lua)
{
    public Order order => new(Lua.Child("order"));
    public int score => Lua.Int("score");
    public int? fieldersOrder => Lua.Find("given")?.Find("fielder")?.Get<int?>("groupId"); // for the current batter
    public bool Bunts => Lua.Find("orders")?.Bool("bunt") == true; // for the current batter
    public bool Steals => Lua.Find("orders")?.Bool("steal") == true; // for the runner on first base, before the current batter
    public bool PicksOff => Lua.Find("orders")?.Table["pickOff"].IsNumber == true; // by the opponents
    public bool GuardsLead => Lua.Find("note") is { } note && note.Bool("autoSub") && note.Bool("forceSafe"); // with a closer in the last inning

    /// The notes allow the team to bring her in automatically.
    public bool MayRelieveBy(Character pitcher) => Lua.Find("note") is { } note && note.Bool("autoSub")
        && (pitcher.PitcherTurn > 0 || note.Bool("pickUnregisteredPitcher"));

    public int energyAnInning => Lua.Int("energyAnInning");
    public int repaid => Lua.Int("repaid"); // energy refunded for unused orders

    /// The refund for one order before this batter.
    public int RepaidFor(int group) => Lua.Find("idle")?.Table[group] is { IsNumber: true } back ? (int)back.Number : 0;

    public MatchDetail? ToMatchDetailData() => LuaObject.To<MatchDetail>(Lua.Call("ToMatchDetailData"));
}
