/*
 * Reads the scripts' table for one plate appearance, through properties that look their value up
 * again on each access. Parts that may be missing come back as null and need a test before use,
 * while hitter and pitcher are expected to exist.
 */
using Quorvin.Scripting;

namespace Quorvin.Match.NeoLogic.LuaData;

public sealed class AtBatInfo(LuaObject lua) : LuaView(lua)
{
    public Character hitter => new(Lua.Child("hitter"));
    public Character pitcher => new(Lua.Child("pitcher"));
    public Character? fielder => Of("fielder", member => new Character(member)); // only while a change of fielders is being considered
    public Ballistic? ballistic => Of("ballistic", ball => new Ballistic(ball)); // only when the ball was hit
    public int result => Lua.Int("result");
    public bool tidalHomerun => Lua.Bool("tidalHomerun");
    /// <summary>
    /// Nullable, so that a missing position can be told from 0.
    /// </summary>
    public int? fieldingPlayerPos => Lua.Get<int?>("fieldingPlayerPos");
    public TideDump? tideAfterSkillTidal => Of("tideAfterSkillTidal", tide => new TideDump(tide));
    public TideDump? tideAfterSkillReset => Of("tideAfterSkillReset", tide => new TideDump(tide));
    public CharacterBreakingBall? usedBreakingBall => Of("usedBreakingBall", ball => new CharacterBreakingBall(ball));
    public bool pickOffFlag => Lua.Bool("pickOffFlag");
    public bool intentionalWalkFlag => Lua.Bool("intentionalWalkFlag");
}
