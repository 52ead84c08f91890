using Quorvin.Lua;
using Quorvin.Scripting;

namespace Quorvin.Match.NeoLogic.LuaData;

/// The match in the scripts.
public sealed class Simulator(LuaObject lua) : LuaView(lua)
{
    public bool batFirst => Lua.Bool("batFirst"); // the player's side
    public int processCount => Lua.Int("processCount"); // the number of steps so far
    public Inning currentInning => new(Lua.Child("currentInning"));
    public List<int> CalledOrders => Calls.ConvertAll(call => call.Order);

    /// The player whom an order has brought in or taken out. Without an order, the last change may have had another reason.
    public List<(int Order, ulong Member)> Calls =>
        Lua.List("operations", call => (call.Bool("isByTeam") ? 0 : call.Int("id"), call.Get<ulong[]>("members")?.FirstOrDefault() ?? 0));

    public int ScoutedOrder => Lua.List("tactics", order => order.Bool("scouted") ? order.Int("groupId") : 0).Find(group => group != 0);
    public int spentByPlayers => Lua.Int("spentByPlayers"); // energy for the player's own orders
    public Live live => new(Lua.Child("live"));

    /// The score, the inning, the outs and the batter.
    public string Scene => $"{PlayerTeam().score}-{OpponentTeam().score} {InningNumber()} {OnTop()} {currentInning.Out()} {currentInning.atBatInfo.hitter.id}";

    public void Playball() => Lua.Call("Playball");
    public void ProcessInning() => Lua.Call("ProcessInning");
    public void FinishInning() => Lua.Call("FinishInning");
    public void OperateTactics(int id, bool tidal, params ReadOnlySpan<ulong> members)
    {
        var arguments = new LuaValue[3 + members.Length];
        (arguments[0], arguments[1], arguments[2]) = (Table, id, tidal);
        for (int n = 0; n < members.Length; n++) arguments[3 + n] = members[n];
        Lua.CallPlain("OperateTactics", arguments);
    }

    public void SendReliever(int id, ulong coming) => Lua.CallPlain("SendReliever", [Table, id, coming]);
    public void AskAboutRelief(bool isAsked, bool isAlone) => Lua.Call("AskAboutRelief", isAsked, isAlone);
    public void HoldRunners() => Lua.Call("HoldRunners");

    public bool CheckGameSet() => Lua.Call("CheckGameSet").Boolean;
    public bool OnTop() => Lua.Call("OnTop").Boolean;
    public bool IsPlayerTurn() => Lua.Call("IsPlayerTurn").Boolean;
    public int InningNumber() => LuaObject.To<int>(Lua.Call("InningNumber"));

    public Team OffenceTeam() => TeamOf("OffenceTeam");
    public Team DefenceTeam() => TeamOf("DefenceTeam");
    public Team PlayerTeam() => TeamOf("PlayerTeam");
    public Team OpponentTeam() => TeamOf("OpponentTeam");

    Team TeamOf(string method) => Of(Lua.Call(method), team => new Team(team)) ?? throw new InvalidOperationException($"{method} gave no team");
}
