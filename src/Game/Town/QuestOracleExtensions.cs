using System.Collections;
using Quorvin.Model.Master;

namespace Quorvin.TownMap;

/// The server requests of the quest oracle, and its questions to the player.
public static class QuestOracleExtensions
{
    /// After these refusals the player stays on the screen.
    static readonly List<Reason> HandlingErrorCodes = [Reason.ErrandChanged];

    extension(QuestOracle)
    {
        /// <param name="callBack">Runs when the step is done and its rewards have been added.</param>
        public static IEnumerator DoStep(QuestStep step, Action callBack) =>
            step.IsMetBy(Player.QuestFlag) ? Send(callBack, new QuestDoStepTask(step), new UserTask(), new ItemsTask())
                : Enumerable.Empty<object>().GetEnumerator();

        /// Gives up the current errand, unless it is a special one.
        public static IEnumerator Reset(Action callBack) =>
            Player.Quest.InProgressQuest is { IsHighLight: false } quest ? Send(callBack, new QuestResetTask(quest.QuestId))
                : Enumerable.Empty<object>().GetEnumerator();

        public static void ShowConditionBonusResult(QuestStep questStep)
        {
            var bonuses = questStep.BonusesFor(Player.Character.Characters);
            if (bonuses.Count == 0) return;
            GoodSpiritsDialog.Open(bonuses);
            foreach (var bonus in bonuses) bonus.ReceiveConditionBonus();
        }
    }

    // Completes when the player has closed the error message.
    static IEnumerator Send(Action callBack, params ApiTask[] tasks)
    {
        ErrorResponse? refused = null;
        yield return NetworkManager.I.RequestSerialAsync(new(tasks) { OnSuccess = callBack, OnError = error => refused = error });
        if (refused != null) yield return Wait.For(done => NetworkManager.ShowApiErrorDialog(refused, HandlingErrorCodes, done));
    }
}
