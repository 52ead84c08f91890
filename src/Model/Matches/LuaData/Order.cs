/*
 * Wraps one side's line-up in the scripts. Lists and numbers are read from the table, while a
 * single player is looked up by a script function and comes back as null if there is none.
 * Wrappers are created on each call, so two calls give different objects for the same player.
 */
using Quorvin.Scripting;

namespace Quorvin.Match.NeoLogic.LuaData;

/// The positions of the players, and the bench.
public sealed class Order(LuaObject lua) : LuaView(lua)
{
    public BattingOrder battingOrder => new(Lua.Child("battingOrder"));
    public Position position => new(Lua.Child("position"));

    /// The next batter of her side, starting at 1.
    public int next => Lua.Int("next");

    public List<Character> characters => Lua.List("characters", member => new Character(member));
    public List<Skill> captainSkills => Lua.List("captainSkills", skill => new Skill(skill));
    /// <summary>
    /// The scripts work these ids out on each call; no answer counts as an empty array.
    /// </summary>
    public int[] triggeredCaptainSkill => LuaObject.To<int[]>(Lua.Call("triggeredCaptainSkill")) ?? [];

    public Character? Hitter() => Member("Hitter");
    public Character? Pitcher() => Member("Pitcher");
    public Character? Captain() => Member("Captain");
    public Character? PositionAt(int position) => Of(Lua.Call("PositionAt", position), member => new Character(member));
    public Character? BattingOrderAt(int order) => Of(Lua.Call("BattingOrderAt", order), member => new Character(member));

    /// <summary>
    /// Serves the lookups without an argument; the name must be that of the script function.
    /// </summary>
    Character? Member(string method) => Of(Lua.Call(method), member => new Character(member));
}
