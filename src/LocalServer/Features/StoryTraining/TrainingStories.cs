/*
 * Lists the training stories and the exchangeable items, and provides the checks and counters for
 * them. Everything that changes lies in c.Save.Training: the records by story, the free skips by
 * day, and the items taken in the current week. StateOf judges a story both for the list and for
 * Check, so the two agree. The weekly counts are reset only when ThisWeek is called, so they
 * should be reached through it.
 */
using Quorvin.Model.Master;
using Quorvin.Model.OrivelleStairs;

namespace Quorvin.LocalServer;

/// The training stories: when they are available, the school's progress, and the items that they offer.
sealed class TrainingStories : Feature
{
    /// <summary>
    /// EventDays is the length of an event in days, counted back from the Monday on which it ends.
    /// </summary>
    const int FreeSkips = 2, DaysAWeek = 7, EventDays = 2;

    public TrainingStories()
    {
        Get("/success/stories", c => new UserSuccessStories
        {
            stories = [.. Master.SuccessStory.ObjectList.Select(story => StateOf(c, story))], skipFreeTicket = FreeTickets(c),
        });
        Get("/success/exchangeable_items", c => new SuccessPointExchangeItemModel { exchangeableItems = Items(c, _ => true) });
    }

    public static SkipFreeTicket FreeTickets(Call c) =>
        new() { amount = Math.Max(0, FreeSkips - c.Save.Training.freeSkips.On(c.Today)), amountMax = FreeSkips };

    /// <summary>
    /// Stores a new record if there is none, so changes to the result are kept. StateOf uses a
    /// temporary record instead, so that merely listing the stories adds nothing to the save.
    /// </summary>
    public static TrainingRecord RecordOf(Call c, int story) =>
        c.Save.Training.stories.TryGetValue(story, out var record) ? record : c.Save.Training.stories[story] = new();

    /// Refuses the request if the story isn't available.
    public static void Check(Call c, SuccessStory story)
    {
        var state = StateOf(c, story);
        // The time is checked first, so a story that is both over and locked is reported as ended.
        // The end itself no longer belongs to the period.
        Refusal.Unless(!story.preannounce && state.startAt <= c.Now && c.Now < state.endAt, Reason.Ended);
        Refusal.Unless(state is { unlocked: true, PlayOuted: false }, Reason.NotPossible);
    }

    /// The amounts that are still available this week.
    public static List<Model.SuccessPointExchangeItem> Items(Call c, Func<Model.Master.SuccessPointExchangeItem, bool> wanted)
    {
        // Must come before the counts are used, because this call clears those of an earlier week.
        // With a limit of 5 and 3 taken, 2 remain; a limit below the amount taken gives 0.
        var taken = ThisWeek(c);
        return [.. Master.SuccessPointExchangeItem.Where(wanted).Select(item => new Model.SuccessPointExchangeItem
        {
            successPointExchangeItemId = item.id,
            exchangeableCount = Math.Max(0, item.exchangeableLimit - taken.GetValueOrDefault(item.id)),
            latestExchangeDate = taken.ContainsKey(item.id) ? $"{DateOnly.FromDayNumber(c.Today):yyyy-MM-dd}" : null,
        })];
    }

    /// How many of each item the school has taken since the last weekly reset.
    public static Dictionary<int, int> ThisWeek(Call c)
    {
        var state = c.Save.Training;
        // Goes back to the latest reset day. If resetPoint is 1, a Wednesday gives (3 - 1 + 7) % 7
        // = 2 days back, and a Sunday (0 - 1 + 7) % 7 = 6. Adding a week keeps the remainder from
        // being negative.
        int begun = c.Today - ((int)DateOnly.FromDayNumber(c.Today).DayOfWeek - c.Constants.success.resetPoint + DaysAWeek) % DaysAWeek;
        // Only a later week clears the counts. If the clock was set back, they stay. The returned
        // dictionary is the saved one, so callers can record what is taken in it.
        if (begun > state.week) state.exchanged.Clear();
        state.week = begun;
        return state.exchanged;
    }

    static UserSuccessStory StateOf(Call c, SuccessStory story)
    {
        var record = c.Save.Training.stories.GetValueOrDefault(story.id) ?? new();
        var (start, end) = TimesOf(c, story);
        // A story is unlocked if it requires no other, or if the required one was finished at
        // least once and its best grade is high enough.
        return new UserSuccessStory
        {
            storyId = story.id,
            startAt = start,
            endAt = end,
            maxCompleteCount = story.maxCompleteCount,
            requireAct = story.requireAct,
            preannounce = story.preannounce,
            unlocked = story.requireStoryId == 0
                || c.Save.Training.stories.GetValueOrDefault(story.requireStoryId) is { finishes: > 0 } before
                && before.bestGrade >= story.requireStoryPointGrade,
            playCount = record.plays,
            finishCount = record.finishes,
            completeCount = record.completes,
            bestPointGrade = record.bestGrade,
            logs = record.logs,
        }.Completed();
    }

    // Event stories are available from Saturday to Monday morning.
    static (long Start, long End) TimesOf(Call c, SuccessStory story)
    {
        // Without a schedule both times are 0, so Check refuses the story as ended.
        if (!story.IsEvent) return c.Content.Table<Schedule>().Get(story.scheduleId) is { } times ? (times.startAt, times.endAt) : default;
        int monday = Renewal.Week.NextFirstDay(c.Today);
        // If Monday is day 100, the event covers days 98 and 99 and ends when day 100 starts.
        return (c.StartOf(monday - EventDays), c.StartOf(monday));
    }
}
