namespace Quorvin.Match.AtBatDrama;

using Quorvin.Match.Data;
using Quorvin.Match.NeoLogic.LuaData;

/// The skills that affect a player. Those that matter in this duel are shown one after the other.
public sealed class PopUpSkills
{
    static readonly string[] OfHitter = ["Power", "Meet"], OfPitcher = ["BallSpeed", "Control", "Stamina"];

    /// Skills that count from the beginning without being shown.
    public List<AffectedSkillInformation> notPopUpSkills = [];

    /// Lesser skills come first.
    public List<(AffectedSkillInformation Effect, Data.Skill Skill)> selfSkills = [], allySkills = [], enemySkills = [];

    public static PopUpSkills CreateAffectedSkillList(Character character, bool isPitcher)
    {
        var inning = Context.LogicCore.CurrentInning();
        var effects = character.GetAllAffectedSkillInformations();
        bool isPlayerTurn = Context.LogicCore.Simulator!.IsPlayerTurn();
        var sources = effects.Select(effect => effect.sourceCharacter.id).Distinct().ToDictionary(id => id, SkillsOf);
        var result = new PopUpSkills();
        var popUps = new List<(AffectedSkillInformation Effect, Data.Skill Skill)>();
        foreach (var effect in effects)
            if ((isPitcher ? OfPitcher : OfHitter).Any(effect.skill.HasAttribute)
                && sources[effect.sourceCharacter.id].Find(skill => skill.id == effect.skill.id) is { } skill)
                popUps.Add((effect, skill));
            else result.notPopUpSkills.Add(effect);
        foreach (var popUp in popUps.OrderBy(popUp => popUp.Skill.SkillMaster?.rarity))
            (!popUp.Effect.ally ? result.enemySkills : popUp.Effect.sourceCharacter.id == character.id ? result.selfSkills : result.allySkills).Add(popUp);
        return result;

        List<Data.Skill> SkillsOf(ulong id)
        {
            if (inning.offenceTeam.order.characters.Find(member => member.id == id) is { } batting)
                return new PlayerBase(batting, !isPlayerTurn).CurrentTriggeredSkills;
            if (inning.defenceTeam.order.characters.Find(member => member.id == id) is { } fielding)
                return new PlayerBase(fielding, isPlayerTurn).CurrentTriggeredSkills;
            return [];
        }
    }

    /// For example "Velocity, Control": the values that a skill changes, of those that matter here.
    public static string StatusesOf(AffectedSkillInformation effect) =>
        string.Join(Localize.I.Get("ListSeparator"), OfPitcher.Concat(OfHitter).Where(effect.skill.HasAttribute).Select(status => Localize.I.Get(status)));

    /// The groups of skills that are shown together, in order, and whether each is good for her.
    public IEnumerable<(List<(AffectedSkillInformation Effect, Data.Skill Skill)> Skills, bool IsBuff)> Steps()
    {
        foreach (var (skills, isHostile) in new[] { (enemySkills, true), (allySkills, false), (selfSkills, false) })
            foreach (bool isBuff in new[] { false, true })
                if (skills.FindAll(skill => skill.Skill.SkillMaster?.isWorry == (isBuff == isHostile)) is { Count: > 0 } step) yield return (step, isBuff);
    }
}
