using Quorvin.Model.Master;

namespace Quorvin.Scene.Drill;

/// What a girl can get out of a whole practice, in a few words.
static class DrillPromise
{
    public static string Of(Model.Master.Drill drill, ICharacter member)
    {
        if (member is not Model.Character girl) return "";
        List<string> parts = [];
        int level = new LevelProgress(girl, drill.DrillEffects.Where(effect => effect.Type == DrillEffectType.Exp).Sum(effect => effect.changeValue)).Level;
        if (level > girl.level) parts.Add(Localize.I.Format("DrillPromiseLevel", level));
        var chances = drill.DrillEffects.Select(effect => ChanceOf(effect, girl)).OfType<string>().ToList();
        if (chances.Count > 0) parts.Add(Localize.I.Format("DrillPromiseChance", string.Join(Localize.I.Get("DrillPromiseAnd"), chances)));
        return string.Join(Localize.I.Get("DrillPromiseAnd"), parts);
    }

    static string? ChanceOf(Model.Master.DrillEffect effect, Model.Character girl) => effect.Type switch
    {
        DrillEffectType.StatusEffort => Localize.I.Get($"{DrillEffectUtility.StatusEffortType(DrillEffectUtility.StatusFor(girl, effect.value1))}"),
        DrillEffectType.Potential when girl.IsPitcher() || !Potential.IsForPitchers(effect.value1) => Localize.I.Get("DrillGainPotential"),
        DrillEffectType.InbornSkill when girl.InbornSkills.Exists(skill => Model.DrillField.CanRise(skill, effect.limit)) => Localize.I.Get("DrillGainTalent"),
        DrillEffectType.Skill or DrillEffectType.OriginalSkill => Localize.I.Get("DrillGainSkill"),
        _ => null,
    };
}
