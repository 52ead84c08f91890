using Quorvin.Model.Master;

namespace Quorvin.TownMap;

/// Determines which steps of errands are available.
public static class QuestOracle
{
    static readonly PerWorld<Steps?> NowStepCache = new(() => null);

    /// Returns the same list as long as nothing has changed.
    public static IReadOnlyList<QuestStep> GetNowStep()
    {
        var (time, day) = (CharacterAllocator.CurrentTimePeriod, TimeManager.ToGameDate(TimeManager.Now));
        if (NowStepCache.Value is not { } known || known.Time != time || known.Day != day) NowStepCache.Value = known = new(Find(), time, day);
        return known.List;
    }

    /// Called when the errands have changed.
    public static void ClearCache() => NowStepCache.Value = null;

    static List<QuestStep> Find()
    {
        if (Player.Quest.Data == null || Player.QuestFlag.Data == null) return [];
        if (Player.Quest.InProgressQuest is { } quest) return [.. quest.AllSteps.Where(step => step.TimeFixed && step.IsAppearing)];
        List<QuestStep> steps = [.. Player.Quest.StartQuests.SelectMany(quest => quest.StartSteps)
            .Where(step => (step.worldTimeControl || step.TimeFixed) && step.IsAppearing)];
        // While a special errand is available, others can't be started.
        if (steps.Exists(step => step.HighlightStep)) steps.RemoveAll(step => !step.HighlightStep && !step.SingleStep);
        return steps;
    }

    sealed record Steps(List<QuestStep> List, TimePeriod Time, DateTime Day);
}
