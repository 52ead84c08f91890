using Quorvin.Model;
using Quorvin.TownMap;

namespace Quorvin.Scripts.GameScripts.Network.Task;

/// How far the player has come in the errand.
public class QuestFlagTask() : ApiTask<PlayerQuestFlag>(Get, "/quests/flag")
{
    public override bool Available => Player.QuestFlag.Data == null;

    protected override void UpdateModel()
    {
        Player.QuestFlag.Set(Answer);
        QuestOracle.ClearCache();
    }
}
