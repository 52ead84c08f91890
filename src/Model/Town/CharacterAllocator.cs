namespace Quorvin.TownMap;

public sealed partial class CharacterAllocator
{
    const int MinutesOfPeriod = 10;

    /// A day in town lasts an hour. An errand can hold the time; its step can't wait for the time that it sets itself.
    public static TimePeriod CurrentTimePeriod =>
        Player.Quest.InProgressQuest?.AllSteps.FirstOrDefault(step => step.worldTimeControl && step.RequireFlags.All(flag => flag.TimePeriodFlag || flag.Valid)) is { } step
            ? (TimePeriod)step.timePeriod
            : (TimePeriod)(TimeManager.Now.Minute / MinutesOfPeriod);
}
