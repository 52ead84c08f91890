/*
 * Runs the school's errands for one request. The saved state holds the current errand, the notes
 * made during it and the day on which each errand was finished. Do carries out a step: it checks
 * everything, takes the price, updates the notes, gives the rewards and finally ends the errand if
 * the step says so. The step's own conditions are answered through the IErrandRunner members of
 * this class.
 */
using Quorvin.Model.Master;

namespace Quorvin.LocalServer;

/// The school's errands. The rules are shared with the game.
sealed class ErrandBook(Call c) : IErrandRunner
{
    /// <summary>
    /// The saved object itself, so changes to it are changes to the save.
    /// </summary>
    readonly ErrandState state = c.Save.Errands;

    public bool IsOnErrand => Current != null;

    /// <summary>
    /// Null if no errand was started, but also if the schedule of the started one is over. Its id
    /// then stays in the save without counting as an errand.
    /// </summary>
    Quest? Current => c.Content.Table<Quest>().Get(state.current) is { } errand && IsOn(errand) ? errand : null;

    /// Includes completed errands.
    public PlayerQuest List() => new() { quests = [.. c.Content.Table<Quest>().Where(IsOn).Select(Entry)] };

    public bool Remembers(QuestFlag flag) => state.notes.Remembers(flag);
    public int? TrustRankOf(int profileId) => c.Save.Profiles.characterProfiles?.Find(girl => girl.characterProfileId == profileId)?.trustRank;
    public bool HasCard(int characterId) => c.Save.Cards.All.Any(card => card.characterId == characterId);
    public bool Has(Item item) => Prices.Held(c, item.ItemType, item.ItemId) >= item.Amount;

    /// Doesn't check the time of day, because it may have changed during the errand.
    public void Do(QuestStep step)
    {
        // A first step needs an errand that is open; any other step must belong to the current
        // one.
        Refusal.Unless(c.Content.Table<Quest>().Get(step.questId) is { } errand && IsOn(errand) && (step.StartStep ? IsOpen(errand) : errand == Current),
            Reason.ErrandChanged);
        // Comes before the first payment, so a step whose conditions aren't met costs nothing.
        Refusal.Unless(step.IsMetBy(this) && Club.Settled(c).act >= step.requireAct, Reason.ErrandChanged);
        if (step.requireAct > 0) Prices.PayStamina(c, step.requireAct);
        foreach (var item in step.RequireItems) Prices.Pay(c, item.ItemType, item.ItemId, item.Amount, Reason.ErrandChanged);
        // Clears the notes of the previous errand. This must happen before the next line, or the
        // flags set by the first step would be lost.
        if (step.StartStep) (state.current, state.notes) = (step.questId, new());
        foreach (var flag in step.OperationFlags.Where(flag => flag.CustomFlag)) state.notes.Remember(flag);
        foreach (var reward in Master.QuestReward.GetRewardsByGroup(step.rewardGroupId))
            Rewards.Give(c, reward.giftableType, reward.giftableId, reward.quantity);
        foreach (var bonus in step.BonusesFor(c.Save.Cards.All)) GoodMoods.Raise(c, bonus);
        // Comes last, so that a step that both starts and finishes an errand leaves none running.
        if (step.FinishStep) Finish(step);
    }

    void Finish(QuestStep step)
    {
        state.current = 0;
        // The day decides when the errand opens again: finished on day 100 with 7 repeat days, it
        // is open from day 107. With 0 repeat days it stays closed. A loop step records nothing,
        // so the errand can be started again at once.
        if (!step.LoopStep) state.finished[step.questId] = c.Today;
        Missions.Count(c, MissionType.QuestFinish);
        // The girls' pages list the scenes of the errand.
        foreach (var scene in Master.CharacterStoryExtraStory.Where(scene => BelongsTo(scene, step.questId))) c.Save.ExtraStories.Add(scene.id);
    }

    /// <summary>
    /// A scene belongs to an errand as soon as one of its steps tells of it.
    /// </summary>
    static bool BelongsTo(CharacterStoryExtraStory scene, int errand) => Master.QuestStep.GetAllStepByQuestId(errand).Any(scene.TellsOf);

    /// Older saves only contain how each errand ended.
    public static bool Keeps(Save save, CharacterStoryExtraStory scene) =>
        save.ExtraStories.ids.Contains(scene.id) || save.Errands.finished.Keys.Any(errand => BelongsTo(scene, errand));

    public Model.Quest Reset(int id)
    {
        // Only the current errand can be given up, and not while its entry is highlighted. The
        // days of finished errands aren't touched.
        Refusal.Unless(Current is { } errand && errand.id == id && !Entry(errand).IsHighLight, Reason.ErrandChanged);
        (state.current, state.notes) = (0, new());
        return Entry(c.Content.Table<Quest>().Get(id)!);
    }

    /// <summary>
    /// An errand whose schedule is missing is never on.
    /// </summary>
    bool IsOn(Quest errand) => c.Content.Table<Schedule>().Get(errand.scheduleId)?.IsOn(c.Now) == true;

    // Otherwise, after the clock was ahead, the errand would be locked for a long time.
    bool IsOpen(Quest errand) => !state.finished.TryGetValue(errand.id, out int day) || errand.repeatDays > 0
        && (c.Today >= day + errand.repeatDays || c.Today < day);

    /// <summary>
    /// The current errand is shown as in progress before anything else is considered. Otherwise it
    /// can be started if it is open, and counts as finished if not.
    /// </summary>
    Model.Quest Entry(Quest errand)
    {
        var codes = c.Constants.quest.state;
        return new()
        {
            QuestId = errand.id,
            Title = errand.title,
            State = errand == Current ? codes.inProgress : IsOpen(errand) ? codes.start : codes.finish,
            returns = errand.repeatDays > 0,
            endAt = "9999-12-31T00:00:00.000+09:00",
        };
    }
}
