namespace Quorvin.Network;

/// Teaches a card the skill that the hall of fame offers her.
public class CharacterHallOfFameLearnSkillTask(ulong characterId, int skillId)
    : ApiTask<Model.CharacterHallOfFame>(Post, $"/characters/{characterId}/hall_of_fames/learn_skill")
{
    protected override void PrepareRequest() => AddRequestBody("skill_id", skillId);

    protected override void UpdateModel() => Answer?.Apply();
}
