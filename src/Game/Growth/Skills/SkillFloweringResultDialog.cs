/*
 * Shows the raised talent with the girl's evaluation before and after, both taken from the
 * argument without any calculation here.
 */
using Skill = Quorvin.Model.Master.Skill;

namespace Quorvin.Dialog;

/// What has come into flower.
public sealed class SkillFloweringResultDialog : DialogBase<SkillFloweringResultDialog, SkillFloweringResultDialog.Argument>
{
    /// <summary>
    /// Both girls have the same type, so swapped arguments would still compile but show the change
    /// backwards.
    /// </summary>
    public sealed record Argument(Skill TargetSkill, Character BeforeCharacter, Character AfterCharacter);

    [Layout] readonly Text skillTitleText = null!, skillLevelText = null!, skillContentText = null!;
    [Layout] readonly CharacterEvaluation beforeEvaluation = null!, afterEvaluation = null!;
    [Layout] readonly Button closeButton = null!;

    public override void Load() => closeButton.OnOneClick(Close);

    public override void Show(Argument argument)
    {
        // The names follow the order of the record's parameters, so reordering those changes what
        // is shown.
        var (skill, before, after) = argument;
        (skillTitleText.Value, skillContentText.Value) = (skill.title, skill.description);
        skillLevelText.Value = Localize.I.Format("SkillFloweringRank", skill.level);
        beforeEvaluation.Init(before);
        afterEvaluation.Init(after);
    }
}
