/*
 * Finds the player's errands by state and moves them between states. Starting or resetting an
 * errand clears the saved flags, and finishing or resetting one clears the skit log, so neither
 * carries over into the next attempt.
 */
using Quorvin.Skit;

namespace Quorvin.Model;

public class PlayerQuestController : PlayerModelController<PlayerQuest>
{
    public List<Quest> ValidQuests => Data?.quests.FindAll(quest => !quest.Timeout) ?? [];
    /// <summary>
    /// A timed-out errand no longer counts as current even though its state still says so, which
    /// lets others be offered.
    /// </summary>
    public Quest? InProgressQuest => Data?.quests.Find(quest => quest is { InProgress: true, Timeout: false });
    public List<Quest> StartQuests => ValidQuests.FindAll(quest => quest.CanBeStart);

    /// <param name="force">Includes completed errands.</param>
    public Quest? GetById(int questId, bool force = false) => (force ? Data?.quests ?? [] : ValidQuests).Find(quest => quest.QuestId == questId);

    /// <summary>
    /// An unknown or timed-out errand is ignored, and the flags then stay as they are.
    /// </summary>
    public void StartQuest(int questId)
    {
        if (GetById(questId) is not { } quest) return;
        quest.State = SharedConstants.I.quest.state.inProgress;
        Player.QuestFlag.Deactivate();
    }

    /// <param name="loop">The errand can be repeated.</param>
    public void FinishQuest(int questId, bool loop)
    {
        // Without force, a timed-out errand isn't found, so its state and the skit log remain
        // unchanged.
        if (GetById(questId) is not { } quest) return;
        quest.State = loop ? SharedConstants.I.quest.state.start : SharedConstants.I.quest.state.finish;
        SkitLogStore.Clear();
    }

    /// <param name="quest">The current errand after the reset.</param>
    public void ResetQuest(Quest quest)
    {
        // Only the state and end date are copied into the existing object, so references to it
        // stay good.
        if (InProgressQuest is not { } current) return;
        (current.State, current.endAt) = (quest.State, quest.endAt);
        Player.QuestFlag.Deactivate();
        SkitLogStore.Clear();
    }

    /// She has an errand for the player.
    public bool ExistStartQuestByProfileId(int profileId) =>
        Data?.quests.Exists(quest => quest.StartSteps.Exists(step => step.keyCharacterProfileId == profileId)) == true;
}
