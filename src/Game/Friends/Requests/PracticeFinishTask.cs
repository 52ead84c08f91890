using Quorvin.Model;

namespace Quorvin.Network;

/// Greets the girl who comes back from another school, with what she brings.
/// <param name="replaceSkillId">The skill that makes room for the one she has learned.</param>
public class PracticeFinishTask(int? replaceSkillId = null) : ApiTask(Put, "/character/practice/finish")
{
    protected override void PrepareRequest()
    {
        if (Player.Participation.SkillToLearn is not { } skill) return;
        AddRequestBody("learnSkillId", skill.id);
        if (replaceSkillId != null) AddRequestBody("replaceSkillId", replaceSkillId);
    }

    protected override void UpdateModel()
    {
        if (Player.Participation.Data is not { practice: { } practice } held) return;
        foreach (var reward in practice.rewards)
            if (Item.GetGiftableType(reward.giftableType) == GiftableType.Item)
                Player.Item.Data?.AddItem(new() { ItemType = Item.GetItemType(reward.giftableType), ItemId = reward.giftableId, Amount = reward.quantity });
        if (Player.Participation.SkillToLearn is { RareSkill: true }) MarketingService.TrackEvent(MarketingDefine.TrackEvent.ExecuteRareSkillByPractice);
        held.practice = null;
    }
}
