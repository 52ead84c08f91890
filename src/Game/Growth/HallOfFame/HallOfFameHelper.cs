using System.Collections;

namespace Quorvin.Scene;

/// The cost of the hall of fame, and its requests.
public static class HallOfFameHelper
{
    public const int RecommendationMaterialRequirementAmount = 1, SkillBookRequirementAmount = 1, SkillBookRequirementAmountNotLearned = 0;

    /// After this refusal the player reads the reason, and nothing has changed.
    static readonly List<Reason> HandlingErrorCodes = [Reason.NotForHallOfFame];

    static Model.Constants.HallOfFame Rules => SharedConstants.I.character.hallOfFame;

    public static MaterialRequirementListItemArgument Letter =>
        Requirement(ItemType.TrainingMaterial, Rules.recommendationItemTrainingMaterialId, RecommendationMaterialRequirementAmount);

    /// The first skill is free, each change costs a book.
    public static MaterialRequirementListItemArgument BookFor(Character girl) =>
        Requirement(ItemType.SkillBook, Rules.skill.replaceItemSkillBookId,
            girl.HallOfFameSkill != null ? SkillBookRequirementAmount : SkillBookRequirementAmountNotLearned);

    static MaterialRequirementListItemArgument Requirement(ItemType type, int id, int amount) =>
        new($"Item::{type}", id, amount, Player.Item.Data?.GetItemAmount(type, id) ?? 0);

    /// Reports whether the server has accepted.
    public static IEnumerator RequestInductHallOfFame(ulong characterId, Action<bool> onAnswer)
    {
        var request = new TaskListInfo(new CharacterHallOfFameTask(characterId))
        {
            OnError = error => NetworkManager.ShowApiErrorDialog(error, HandlingErrorCodes),
        };
        yield return NetworkManager.I.RequestSerialAsync(request);
        onAnswer(request.Success);
    }

    public static void RequestHallOfFameSkillAcquisition(ulong characterId, int skillId, Action onSuccess) =>
        NetworkManager.I.Connect(new(new CharacterHallOfFameLearnSkillTask(characterId, skillId)) { OnSuccess = onSuccess });
}
