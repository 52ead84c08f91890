/*
 * Loads the errands while none are held, and clears the steps QuestOracle found before.
 */
using Quorvin.Model;
using Quorvin.TownMap;

namespace Quorvin.Scripts.GameScripts.Network.Task;

/// The errands in town.
public class QuestTask() : ApiTask<PlayerQuest>(Get, "/quests")
{
    public override bool Available => Player.Quest.Data == null;

    protected override void UpdateModel()
    {
        Player.Quest.Set(Answer);
        QuestOracle.ClearCache();
    }
}
