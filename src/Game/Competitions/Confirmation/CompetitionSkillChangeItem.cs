/*
 * Fills one row of the conversion list: the skill before and after the conversion, each with its
 * description, and a copied icon for each girl who has it.
 */
using Quorvin.Model.Master;
using Character = Quorvin.Model.Character;

namespace Quorvin.Scene.Competition;

public sealed class CompetitionSkillChangeItem : Component
{
    [Layout] readonly SkillTitle beforeSkill = null!, afterSkill = null!;
    [Layout] readonly Text beforeSkillDescription = null!, afterSkillDescription = null!;
    [Layout] readonly SceneObject characterBase = null!;
    [Layout] readonly CharacterListItem originItem = null!;

    public void Set(CompetitionSkillConversion conversion, List<Character> girls)
    {
        Show(beforeSkill, beforeSkillDescription, conversion.beforeSkillId);
        Show(afterSkill, afterSkillDescription, conversion.afterSkillId);
        foreach (var girl in girls) originItem.Object.Copy<CharacterListItem>(characterBase).SetCharacter(girl, skinOn: true);
    }

    static void Show(SkillTitle title, Text words, int id)
    {
        // An id without master data leaves the title and words as the layout has them, and the
        // rest of the row is still filled.
        if (Master.Skill.Get(id) is not { } skill) return;
        title.SetSkill(skill);
        words.Value = skill.description;
    }
}
