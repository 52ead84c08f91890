/*
 * Sends one step, then updates stamina, errand and flags from the step itself. It adds no rewards
 * to the model. The cache is cleared last, once all these changes are in place.
 */
using Quorvin.Model.Master;
using Quorvin.TownMap;

namespace Quorvin.Scripts.GameScripts.Network.Task;

/// Does the next step of an errand.
public class QuestDoStepTask(QuestStep step) : ApiTask(Post, "/quests/step")
{
    protected override void PrepareRequest() => AddRequestBody("stepId", step.id);

    protected override void UpdateModel()
    {
        if (step.requireAct > 0) Player.User.Data?.user?.ConsumeAct(step.requireAct);
        if (step.StartStep) Player.Quest.StartQuest(step.questId);
        step.OperateFlag();
        if (step.FinishStep) Player.Quest.FinishQuest(step.questId, step.LoopStep);
        QuestOracle.ClearCache();
    }
}
