/*
 * Previews a lesson with its price, evaluation and skill grade, and starts it when the player
 * submits. Load wires the buttons, and Show stores the Argument that Submit later reads, so Show
 * has to come first. Submit gives the girl and both skills to Teaching; the callback closes this
 * dialog with true and opens SkillAcquisitionResultDialog with the girl before and after.
 */
using Quorvin.Scene.Order;

namespace Quorvin.Dialog;

/// Shows the effect of a lesson on a girl, and orders it. True when she has learned the skill.
public sealed class SkillAcquisitionConfirmDialog : DialogBase<SkillAcquisitionConfirmDialog, SkillAcquisitionConfirmDialog.Argument, bool>
{
    /// <param name="RemoveSkill">A lower level of the new skill, or another skill that is deactivated for it.</param>
    public sealed record Argument(Character Character, Skill? RemoveSkill, Skill AcquisitionSkill);

    [Layout] readonly SkillTitleWithUnowned removeSkillTitle = null!, acquisitionSkillTitle = null!;
    [Layout] readonly SceneObject arrowObject = null!, restsText = null!;
    [Layout] readonly Text description = null!;
    [Layout] readonly PriceHave price = null!;
    [Layout] readonly EvaluationField evaluation = null!;
    [Layout] readonly SkillGrade skillGrade = null!;
    [Layout] readonly Button cancel = null!, submit = null!;

    Argument argument = null!;

    public override void Load()
    {
        cancel.OnOneClick(OnBackEvent);
        submit.OnOneClick(Submit);
    }

    public override void Show(Argument argument)
    {
        this.argument = argument;
        var (character, removed, learned) = (argument.Character, argument.RemoveSkill, argument.AcquisitionSkill);
        // An inactive skill takes no other's place, so the former skill and the arrow are hidden
        // and the note appears instead.
        removeSkillTitle.Object.Active = arrowObject.Active = learned.active;
        if (removed != null) removeSkillTitle.SetSkill(removed);
        else removeSkillTitle.SetUnowned(SkillTitleWithUnowned.UnownedStatus.Unacquired);
        acquisitionSkillTitle.SetSkill(learned);
        restsText.Active = !learned.active;
        description.Value = learned.SkillMaster!.description;
        price.Set(Lesson.PricesOf(learned.skillId));
        // Null stands for no change: a skill that isn't active doesn't enter the simulation, and
        // evaluation and grade get no second value.
        var after = learned.active ? EvaluationRankCalculator.CreateCharacterForSimulation(character, removed, learned) : null;
        evaluation.SetParameter(character, after);
        skillGrade.Set(character.AvailableSkills.GetSkillGrade(), after?.AvailableSkills.GetSkillGrade());
    }

    void Submit()
    {
        // Read into locals so that the callback keeps these values even if the field is replaced
        // meanwhile.
        var (character, removed, learned) = (argument.Character, argument.RemoveSkill, argument.AcquisitionSkill);
        Teaching.Begin(character, removed, learned, before =>
        {
            Close(true);
            SkillAcquisitionResultDialog.Open(new(before, character, removed, learned));
        }, Close);
    }
}
