namespace Quorvin.Network;

/// Ends a training run. The caller adds what the player has chosen to the body.
public abstract class StoryEndTask<T>(string path) : ApiTask<T>(Post, path) where T : StoryFinishResponse
{
    int? trickSkillId;
    ulong visitorId;
    bool hasRareSkill;

    /// The skill that the visitor takes home. Only the first one counts.
    public void SetTrickSkillId(ulong visitorId, int skillId)
    {
        if (trickSkillId != null || Player.Visitor.GetById(visitorId) == null) return;
        (trickSkillId, this.visitorId) = (skillId, visitorId);
        AddRequestBody("visitorTrickSkillId", skillId);
    }

    public void SetRareSkillFlag(bool hasRareSkill) => this.hasRareSkill = hasRareSkill;

    protected override void UpdateModel()
    {
        Player.SuccessOrder.Data?.Orders.RemoveAll(order => order.StoryId == SharedConstants.I.success.tutorialStoryId);
        if (hasRareSkill) MarketingService.TrackEvent(MarketingDefine.TrackEvent.ExecuteRareSkillBySuccess);
        if (trickSkillId != null && Player.Visitor.GetById(visitorId)?.practice is { } practice) practice.learnableSkillId = trickSkillId;
    }
}
