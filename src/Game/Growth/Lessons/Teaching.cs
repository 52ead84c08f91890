namespace Quorvin.Dialog;

/// Orders a lesson from the server.
static class Teaching
{
    static readonly List<Reason> HandlingErrorCodes =
    [
        Reason.ErrandChanged, Reason.SkillKnown, Reason.SkillTooHard, Reason.LessonTooDear, Reason.LessonOver,
    ];

    /// <param name="removed">A lower level of the new skill, or another skill that is deactivated for it.</param>
    /// <param name="onLearned">Receives the girl as she was before.</param>
    public static void Begin(Character character, Skill? removed, Skill learned, Action<Character> onLearned, Action? onRefused = null)
    {
        var before = character.DeepCopy();
        NetworkManager.I.Connect(new(Tasks(character, removed, learned).ToArray())
        {
            OnSuccess = () => onLearned(before),
            OnError = error =>
            {
                onRefused?.Invoke();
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
        // While all slots are taken, the server leaves a new skill inactive.
        if (former.skillTreeId != skill.skillTreeId)
            yield return new CharacterSkillReplaceTask(character.Id,
            [
                .. character.AvailableSkills.Select(held => held.skillId).Where(id => id != removed.skillId), learned.skillId,
            ]);
        if (character.LinkedMemorialLink is { } link) yield return MemorialLinkUpdateCharacterTask.CreateNecessaryTaskAfterUpdateSkill(former, skill, link);
    }
}
