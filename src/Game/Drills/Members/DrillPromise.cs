/*
 * Sums up a drill's effects in one line of text: a level gain, if there is one, and the different
 * chances it offers. Both Of overloads find the level part through LevelAfter and leave the rest
 * to Join, which asks ChanceOf about each pair of effect and girl.
 */
using Quorvin.Model.Master;

namespace Quorvin.Scene.Drill;

/// A short summary of what a full drill can bring.
static class DrillPromise
{
    public static string Of(Model.Master.Drill drill, ICharacter member)
    {
        if (member is not Model.Character girl) return "";
        int level = LevelAfter(drill, girl);
        // The level is named only if it rises; null makes Join leave that part out.
        return Join(level > girl.level ? Localize.I.Format("DrillPromiseLevel", level) : null, drill, [girl]);
    }

    /// The summary for all members of a drill.
    public static string Of(Model.Master.Drill drill, List<Model.Character> girls) =>
        Join(girls.Exists(girl => LevelAfter(drill, girl) > girl.level) ? Localize.I.Get("DrillPromiseLevels") : null, drill, girls);

    // Includes a drink on the field, but not the practice weekend, which may be over when the drill ends.
    static int LevelAfter(Model.Master.Drill drill, Model.Character girl)
    {
        int experience = drill.DrillEffects.Where(effect => effect.Type == DrillEffectType.Exp).Sum(effect => effect.changeValue);
        bool boosted = Player.Drill.Get(drill.drillFieldId)?.IsBoosted() == true;
        // The coefficient is a percentage: at 150, 200 experience count as 300.
        return new LevelProgress(girl, boosted ? experience * SharedConstants.I.drill.boost.coefficient / 100 : experience).Level;
    }

    static string Join(string? level, Model.Master.Drill drill, List<Model.Character> girls)
    {
        // Nulls from ChanceOf are dropped and equal texts merged, so two girls with the same gain
        // give one entry.
        string chances = Localize.I.List(drill.DrillEffects.SelectMany(effect => girls.Select(girl => ChanceOf(effect, girl))).OfType<string>().Distinct());
        string words = Localize.I.List(new[] { level, chances == "" ? null : Localize.I.Format("DrillPromiseChance", chances) }.OfType<string>());
        // The check for empty text must come first, as words[0] would throw.
        return words == "" ? "" : char.ToUpperInvariant(words[0]) + words[1..];
    }

    /// <summary>
    /// Null means that the effect brings this girl nothing to mention. A case whose condition fails
    /// ends there too, such as a potential for pitchers when she isn't one.
    /// </summary>
    static string? ChanceOf(Model.Master.DrillEffect effect, Model.Character girl) => effect.Type switch
    {
        DrillEffectType.StatusEffort => Localize.I.Get($"{DrillEffectUtility.StatusEffortType(DrillEffectUtility.StatusFor(girl, effect.value1))}"),
        DrillEffectType.Potential when girl.IsPitcher() || !Potential.IsForPitchers(effect.value1) => Localize.I.Get("DrillGainPotential"),
        DrillEffectType.InbornSkill when girl.InbornSkills.Exists(skill => Model.DrillField.CanRise(skill, effect.limit)) => Localize.I.Get("DrillGainTalent"),
        DrillEffectType.Skill or DrillEffectType.OriginalSkill => Localize.I.Get("DrillGainSkill"),
        _ => null,
    };
}
