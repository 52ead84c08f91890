/*
 * Fills a plate with one skill's name and level; SetSkill must run first, because SetActive and
 * SetTriggerReady rely on the colour, sound and inactive state it stores.
 */
namespace Quorvin.Match.Game.Ui;

using Quorvin.Match.Data;

/// The plate of a skill that works, or could.
public sealed class UIPersonalSkill : Component
{
    [Layout] readonly Text skillName = null!, skillLevel = null!;
    [Layout] readonly SceneObject skillLevelMax = null!, unActive = null!, unActiveSkillLevelMax = null!;

    Skill.SkillColor skillColor;
    bool inActive;
    Sound sound;

    public void SetSkill(Skill skill)
    {
        (skillColor, inActive, sound) = (skill.skillColor, skill.inActive, GetSe(skill));
        (skillName.Value, skillLevel.Value) = (skill.skillName, skill.skillLevel);
        // Just one of these three is on: the level text below the maximum, or at the maximum one
        // of two objects, chosen by inActive.
        skillLevel.Object.Active = !skill.IsLevelMax;
        skillLevelMax.Active = skill is { IsLevelMax: true, inActive: false };
        unActiveSkillLevelMax.Active = skill is { IsLevelMax: true, inActive: true };
        unActive.Active = inActive;
    }

    public static Sound GetSe(Skill skill) => skill.type switch
    {
        Skill.Type.Rare or Skill.Type.TalentRare => Sound.RareSkill,
        Skill.Type.Bad => Sound.BadSkill,
        _ => Sound.Skill,
    };

    /// It is heard when it comes and when it goes.
    public void SetActive(bool on)
    {
        Object.Active = on;
        AudioManager.I.PlaySe(sound);
    }

    /// Lights up those of one colour.
    public void SetTriggerReady(Skill.SkillColor color)
    {
        // An inactive skill doesn't react even when its colour matches, and without an animator
        // nothing happens.
        if (color == skillColor && !inActive) Get<Animator>()?.SetTrigger("Ready");
    }
}
