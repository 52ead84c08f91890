/*
 * Asks the server to reset one errand and stores the quest it returns. If the answer has none,
 * only the cache of QuestOracle is cleared.
 */
using Quorvin.Model;
using Quorvin.TownMap;

namespace Quorvin.Scripts.GameScripts.Network.Task;

/// Begins an errand anew.
public class QuestResetTask(int questId) : ApiTask<QuestResetTask.Response>(Put, $"/quests/{questId}/reset")
{
    public sealed class Response
    {
        public Quest? quest;
    }

    protected override void PrepareRequest() => AddRequestBody("questId", questId);

    protected override void UpdateModel()
    {
        if (Answer?.quest is { } quest) Player.Quest.ResetQuest(quest);
        QuestOracle.ClearCache();
    }
}
