/*
 * Applies a finished drill's effects to a girl and lists what changed. Of passes the effects one
 * by one to Try, which draws the lot and hands over to a method for the effect's type. These
 * methods change the girl directly and return null if nothing changed, so later effects build on
 * earlier ones and their order matters.
 */
using Quorvin.Model.Master;
using Character = Quorvin.Model.Character;
using DrillEffect = Quorvin.Model.Master.DrillEffect;
using DrillField = Quorvin.Model.DrillField;

namespace Quorvin.LocalServer;

/// The gain of one girl from a drill, with a random roll for each effect. Only actual changes are reported.
/// <param name="share">A factor for the experience and the chances in the tables; above 1 for better results.</param>
public sealed class DrillGains(Character girl, double share, Random random)
{
    const int Percent = 100;

    public List<DrillEffectBase> Of(IEnumerable<DrillEffect> effects) => [.. effects.Select(Try).OfType<DrillEffectBase>()];

    DrillEffectBase? Try(DrillEffect effect)
    {
        // Experience needs no lot, as its amount grows with the share instead. For the other types
        // only the chance grows: 40 percent with a share of 1.5 succeeds if the roll is below 60,
        // and from 100 on it can't fail.
        if (effect.Type != DrillEffectType.Exp && random.NextDouble() * Percent >= effect.percentage * share) return null;
        var gain = effect.Type switch
        {
            DrillEffectType.Exp => Experience((int)(effect.changeValue * share)),
            DrillEffectType.StatusEffort => Effort(effect),
            DrillEffectType.Potential => Potential(effect),
            DrillEffectType.InbornSkill => Talent(effect.limit),
            DrillEffectType.Skill => Lesson(effect.limit),
            DrillEffectType.OriginalSkill => Original(effect.value1),
            _ => null,
        };
        gain?.effectClass = effect.type;
        return gain;
    }

    DrillEffectBase? Experience(int amount)
    {
        // Reports the measured difference, so that the answer matches the girl's exp even where
        // AddExperience adds less than the amount.
        int before = girl.exp;
        girl.AddExperience(amount);
        return girl.exp == before ? null : new() { addExp = girl.exp - before };
    }

    DrillEffectBase? Effort(DrillEffect effect)
    {
        int status = DrillEffectUtility.StatusFor(girl, effect.value1);
        var (effort, type) = (girl.statusEffort ??= new(), DrillEffectUtility.StatusEffortType(status));
        return effort.Raise(type, effect.changeValue, effect.limit) ? new() { statusType = status, afterValue = effort.GetValueByEffectType(type) } : null;
    }

    DrillEffectBase? Potential(DrillEffect effect)
    {
        if (Model.Potential.IsForPitchers(effect.value1) && !girl.CharacterMaster!.IsPitcher()) return null;
        // Stores the property's value in the field first, because the ref below raises the rank in
        // place there.
        girl.potential = girl.Potential;
        ref var rank = ref girl.potential.RankOf(effect.value1);
        if (rank.IsMax()) return null;
        rank += effect.changeValue;
        return new() { statuses = [new() { statusType = effect.value1, afterValue = rank.Value }] };
    }

    DrillEffectBase? Talent(int limit)
    {
        // All skills that may rise have the same chance. First throws below if the tree lacks the
        // next level, so CanRise must let only skills pass that have one.
        if (girl.InbornSkills.Where(skill => DrillField.CanRise(skill, limit)).LotteryByWeight(_ => 1, random) is not { SkillMaster: { } known } talent)
            return null;
        talent.skillId = Master.Skill.GetByTreeId(known.skillTreeId).First(skill => skill.level == known.level + 1).id;
        return new() { afterSkillIds = [.. girl.InbornSkills.Select(skill => skill.skillId)] };
    }

    DrillEffectBase? Lesson(int rarity)
    {
        var lessons = girl.GetLearnableSkillsIgnoreCondition().Where(skill => skill.rarity <= rarity && girl.IsLearnableSkillInTermOfSkillTree(skill, false));
        return lessons.LotteryByWeight(_ => 1, random) is { } lesson ? Teach(lesson) : null;
    }

    /// <summary>
    /// Compares trees and not ids, so a girl who holds the skill at another level isn't taught it
    /// again.
    /// </summary>
    DrillEffectBase? Original(int skillId) =>
        Master.Skill.Get(skillId) is { } skill && !girl.AllSkills.Exists(held => held.SkillMaster?.skillTreeId == skill.skillTreeId) ? Teach(skill) : null;

    DrillEffectBase Teach(Model.Master.Skill skill)
    {
        new Lesson(girl, skill).Teach();
        return new() { skillId = skill.id };
    }
}
