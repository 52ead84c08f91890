/*
 * Requests that load, advance and reset errands and bring the player's model up to date. Each ends
 * by clearing the cache of QuestOracle, because steps found earlier may no longer fit the changed
 * model. The two loading tasks are available only while their data is null.
 */
using Quorvin.Model.Master;
using Quorvin.TownMap;

namespace Quorvin.Network;

/// Does the next step of an errand.
public class QuestDoStepTask(QuestStep step) : ApiTask(Post, "/quests/step")
{
    protected override void PrepareRequest() => AddRequestBody("stepId", step.id);

    protected override void UpdateModel()
    {
        // The changes here are derived from the step itself, not from an answer of the server.
        if (step.requireAct > 0) Player.User.Data?.user?.ConsumeAct(step.requireAct);
        if (step.StartStep) Player.Quest.StartQuest(step.questId);
        step.OperateFlag();
        foreach (var reward in step.Rewards)
            PlayerGiftReceiveNotifyResponse.ReceiveHandledGift(GiftResponse.Of(new(reward.giftableType, reward.giftableId, reward.quantity)));
        // Comes after StartQuest, so that a step which both starts and finishes an errand ends as
        // finished.
        if (step.FinishStep) Player.Quest.FinishQuest(step.questId, step.LoopStep);
        QuestOracle.ClearCache();
    }
}

/// Loads the player's progress in the errand.
public class QuestFlagTask() : ApiTask<PlayerQuestFlag>(Get, "/quests/flag")
{
    public override bool Available => Player.QuestFlag.Data == null;

    protected override void UpdateModel()
    {
        Player.QuestFlag.Set(Answer);
        QuestOracle.ClearCache();
    }
}

/// Restarts an errand.
public class QuestResetTask(int questId) : ApiTask<QuestReset>(Put, $"/quests/{questId}/reset")
{
    protected override void PrepareRequest() => AddRequestBody("questId", questId);

    protected override void UpdateModel()
    {
        // Without a quest in the answer the player's errands stay as they are.
        if (Answer?.quest is { } quest) Player.Quest.ResetQuest(quest);
        QuestOracle.ClearCache();
    }
}

/// Loads the errands in town.
public class QuestTask() : ApiTask<PlayerQuest>(Get, "/quests")
{
    public override bool Available => Player.Quest.Data == null;

    protected override void UpdateModel()
    {
        Player.Quest.Set(Answer);
        QuestOracle.ClearCache();
    }
}
