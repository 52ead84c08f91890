using Quorvin.Lua;
using Quorvin.Scripting;

namespace Quorvin.Match.NeoLogic.LuaData;

/// One player of either side.
public sealed class Character(LuaObject lua) : LuaView(lua)
{
    public ulong id => Lua.Id("id");
    public int characterId => Lua.Int("characterId");
    public int skinCharacterId => Lua.Int("skinCharacterId"); // 0 for her own picture
    public int battingOrder => Lua.Int("battingOrder");
    public int position => Lua.Int("position");
    public bool isPitcher => Lua.Bool("isPitcher");
    public bool isReliever => Lua.Bool("isReliever");
    public int PitcherTurn => Lua.Int("PitcherTurn");
    public Condition condition => new(Lua.Child("condition"));
    public List<Skill> skills => Lua.List("skills", skill => new Skill(skill));
    public int[] triggeredSkill => LuaObject.To<int[]>(Lua.Call("triggeredSkill")) ?? [];
    public List<Skill> passiveSkills => LuaObject.List(Lua.Call("passiveSkills"), skill => new Skill(skill));
    public List<Skill> activeSkills => LuaObject.List(Lua.Call("activeSkills"), skill => new Skill(skill));
    public int runsAllowed => Lua.Int("runsAllowed");
    public bool appearance => Lua.Bool("appearance");
    public bool permanentActive => Lua.Bool("permanentActive");
    public SkillStatusCorrection skillStatusCorrection => new(LuaObject.Of(Lua.Call("skillStatusCorrection"))!.Value);

    public double Meet => Status("Meet");
    public double Power => Status("Power");
    public double Agility => Status("Agility");
    public double Defence => Status("Defence");
    public double Control => Status("Control");
    public double BallSpeed => Status("BallSpeed"); // km/h

    /// A value without skills, orders and tiredness.
    public float Own(string name) => (float)Lua.CallPlain("Own", Table, name).Number;

    /// A skill of her team currently changes that value.
    public bool HasTeamSkill(string name) => Lua.CallPlain("HasTeamSkill", Table, name).Boolean;

    /// Through tiredness, in km/h and in percent.
    public double LostSpeed => Lua.Call("LostSpeed").Number;
    public double LostControl => Lua.Call("LostControl").Number;

    /// A pitcher in an unfamiliar role, such as most starters in relief.
    public bool IsWeakInHerJob => Lua.Call("IsWeakInHerJob").Boolean;

    public double PercentageOfStamina() => Lua.Call("PercentageOfStamina").Number;

    /// The number of innings that she can pitch before she gets tired.
    public double FreshInnings => Lua.Call("FreshInnings").Number;

    public List<AffectedSkillInformation> GetAllAffectedSkillInformations() =>
        LuaObject.List(Lua.CallPlain("GetAllAffectedSkillInformations", Table), skill => new AffectedSkillInformation(skill));

    double Status(string name) => Lua.CallPlain(name, Table, LuaValue.Nil, false).Number;
}
