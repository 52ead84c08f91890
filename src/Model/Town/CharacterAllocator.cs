using Quorvin.Model.Master;
using Quorvin.Scene;

namespace Quorvin.TownMap;

public sealed partial class CharacterAllocator
{
    const int MinutesOfPeriod = 10;

    /// A day in town lasts an hour. An errand can hold the time; its step can't wait for the time that it sets itself.
    public static TimePeriod CurrentTimePeriod =>
        Player.Quest.InProgressQuest?.AllSteps.FirstOrDefault(step => step.worldTimeControl && step.RequireFlags.All(flag => flag.TimePeriodFlag || flag.Valid)) is { } step
            ? (TimePeriod)step.timePeriod
            : (TimePeriod)(TimeManager.Now.Minute / MinutesOfPeriod);

    /// Where a girl waits with an errand at that time: the errand that the player is on, or those that can begin. Each place has its oldest.
    public static List<SpotCharacterData> GetSpotCharacterDataByProfileId(int profileId, TimePeriod timePeriod)
    {
        bool IsThen(QuestStep step) => step.timePeriod == (int)timePeriod;
        List<QuestStep> steps;
        if (Player.Quest.InProgressQuest is { } quest) steps = [.. quest.AllSteps.Where(step => step.IsAppearing && IsThen(step))];
        else
        {
            steps = [.. Player.Quest.StartQuests.SelectMany(quest => quest.StartSteps)];
            if (steps.Exists(step => step is { IsAppearing: true, HighlightStep: true } && (IsThen(step) || step.worldTimeControl))) steps.RemoveAll(step => !step.HighlightStep && !step.SingleStep);
        }
        return [.. steps.Where(step => step.keyCharacterProfileId == profileId && step.Valid && (IsThen(step) || step is { worldTimeControl: true, StartStep: true }))
            .GroupBy(step => step.location).Select(place => new SpotCharacterData(place.MinBy(step => step.questId)!))];
    }

    /// Somebody at a place in town.
    public sealed record SpotCharacterData(QuestStep QuestStep)
    {
        public TownMapSpotData? SpotData => QuestStep.SpotData;
    }
}
