using Quorvin.Scene.Order;

namespace Quorvin.Dialog;

/// Shows what a lesson would make of her, and gives it. True once she has learned the skill.
public sealed class SkillAcquisitionConfirmDialog : DialogBase<SkillAcquisitionConfirmDialog, SkillAcquisitionConfirmDialog.Argument, bool>
{
    /// <param name="RemoveSkill">A lower level of the new skill, or another one that is to rest for it.</param>
    public sealed record Argument(Character Character, Skill? RemoveSkill, Skill AcquisitionSkill)
    {
        /// The screen behind shows the result itself.
        public bool ResultIsShownBehind { get; init; }
    }

    static readonly List<Reason> HandlingErrorCodes =
    [
        Reason.ErrandChanged, Reason.SkillKnown, Reason.SkillTooHard, Reason.LessonTooDear, Reason.LessonOver,
    ];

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
        removeSkillTitle.Object.Active = arrowObject.Active = learned.active;
        if (removed != null) removeSkillTitle.SetSkill(removed);
        else removeSkillTitle.SetUnowned(SkillTitleWithUnowned.UnownedStatus.Unacquired);
        acquisitionSkillTitle.SetSkill(learned);
        restsText.Active = !learned.active;
        description.Value = learned.SkillMaster!.description;
        price.Set(Lesson.PricesOf(learned.skillId));
        var after = learned.active ? EvaluationRankCalculator.CreateCharacterForSimulation(character, removed, learned) : null;
        evaluation.SetParameter(character, after);
        skillGrade.Set(character.AvailableSkills.GetSkillGrade(), after?.AvailableSkills.GetSkillGrade());
    }

    void Submit()
    {
        var (character, removed, learned) = (argument.Character, argument.RemoveSkill, argument.AcquisitionSkill);
        var before = character.DeepCopy();
        NetworkManager.I.Connect(new(Tasks(character, removed, learned).ToArray())
        {
            OnSuccess = () =>
            {
                Close(true);
                if (!argument.ResultIsShownBehind) SkillAcquisitionResultDialog.Open(new(before, character, removed, learned));
            },
            OnError = error =>
            {
                Close();
                NetworkManager.ShowApiErrorDialog(error, HandlingErrorCodes);
            },
        });
    }

    static IEnumerable<ApiTask> Tasks(Character character, Skill? removed, Skill learned)
    {
        yield return new CharacterSkillAcquisitionTask(character.Id, learned.skillId,
            Lesson.PricesOf(learned.skillId)
                .Select(price => new CharacterSkillAcquisitionTask.Consumable(price.consumableType, price.consumableId, price.consumableAmount)));
        if (removed?.SkillMaster is not { } former || learned.SkillMaster is not { } skill) yield break;
        // The server lets a new skill rest while all slots are taken.
        if (former.skillTreeId != skill.skillTreeId)
            yield return new CharacterSkillReplaceTask(character.Id,
            [
                .. character.AvailableSkills.Select(held => held.skillId).Where(id => id != removed.skillId), learned.skillId,
            ]);
        if (character.LinkedMemorialLink is { } link) yield return MemorialLinkUpdateCharacterTask.CreateNecessaryTaskAfterUpdateSkill(former, skill, link);
    }
}
