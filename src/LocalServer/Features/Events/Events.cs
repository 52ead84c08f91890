using Quorvin.Model.Master;

namespace Quorvin.LocalServer;

/// The common parts of all weekly events: their dates and rewards.
static class Events
{
    const int GemsForTrophy = 30; // instead of a trophy that the school already has

    public static EventPlan PlanOf(Call c) => c.Content.Record<EventPlan>();

    /// Whether the school has unlocked the event.
    public static bool IsKnown(Call c, WeeklyEvent what) =>
        c.Save.User.youthRank >= what switch
        {
            WeeklyEvent.Ranking or WeeklyEvent.Scarecrow or WeeklyEvent.Collecting => c.Constants.ranking.youthRankLimit,
            WeeklyEvent.Contest => c.Constants.teamContest.youthRankLimit,
        };

    /// The current round for this school. If the clock was ahead, a past round doesn't start again, but the next one does.
    public static EventRound? RoundOf(Call c, WeeklyEvent what)
    {
        if (!IsKnown(c, what) || EventRound.At(what, c.Now) is not { } round) return null;
        int last = c.Save.Events.Of(what).round;
        if (last > round.Number + 1) c.Save.Events.Begin(round with { Number = round.Number + 1 });
        return round.Number >= last ? round : null;
    }

    /// The school has already seen a later round, before its clock was set back.
    public static bool IsOver(Save? school, EventRound round) => school != null && school.Events.Of(round.Event).round > round.Number;

    /// Refuses the request when the event with this number isn't running.
    public static EventRound RoundOf(Call c, WeeklyEvent what, int number) =>
        RoundOf(c, what) is { } round && round.Number == number ? round : throw new Refusal(Reason.NoEvent);

    /// The school's data for a round, which is created if necessary.
    public static T EntryOf<T>(Call c, EventRound round) where T : EventBook.Entry
    {
        Deliver(c);     // a new round replaces the data of the previous one, and with it its unclaimed rewards
        return EntryOf<T>(c, round.Event, round.Number) ?? (T)c.Save.Events.Begin(round);
    }

    /// Null, unless it was the school's latest round.
    public static T? EntryOf<T>(Call c, WeeklyEvent what, int round) where T : EventBook.Entry =>
        c.Save.Events.Of(what) is T entry && entry.round == round ? entry : null;

    /// Sends unclaimed rewards, and those that need no request.
    public static void Deliver(Call c)
    {
        foreach (var what in Enum.GetValues<WeeklyEvent>().Where(what => IsDue(c, what))) Pay(c, what);
    }

    /// Sends the requested rewards as soon as the result is final.
    public static void TakeRewards(Call c, EventRound round)
    {
        Refusal.Unless(round.IsCounted(c.Now), Reason.NoEvent);
        if (EntryOf<EventBook.Entry>(c, round).receivedAt == 0) Pay(c, round.Event);
    }

    static bool IsDue(Call c, WeeklyEvent what)
    {
        var entry = c.Save.Events.Of(what);
        var round = new EventRound(what, entry.round);
        return entry is { round: > 0, receivedAt: 0 } && c.Now >= (what == WeeklyEvent.Collecting ? round.CountedAt : round.ResultEndAt);
    }

    static void Pay(Call c, WeeklyEvent what)
    {
        var book = c.Save.Events;
        book.Of(what).receivedAt = c.Now;
        var rewards = what switch
        {
            WeeklyEvent.Ranking => RankingEvents.RewardsFor(c, book.ranking),
            WeeklyEvent.Scarecrow => ScarecrowEvents.RewardsFor(c, book.scarecrow),
            WeeklyEvent.Collecting => Collecting.RewardsFor(c, book.collecting),
            WeeklyEvent.Contest => Contests.RewardsFor(c, book.contest),
        };
        foreach (var reward in rewards)
        {
            bool known = reward.giftableType == $"{GiftableType.Trophy}" && c.Save.Trophies.ids.Contains(reward.giftableId);
            Presents.Put(c, $"{what}".ToLowerInvariant(), known ? new("PointResource::Star", 1, GemsForTrophy) : reward);
        }
    }

    /// Keeps the best scores, the highest first.
    public static void Keep(List<int> best, int score, int most)
    {
        best.Add(score);
        best.Sort((one, other) => other.CompareTo(one));
        if (best.Count > most) best.RemoveRange(most, best.Count - most);
    }

    /// The rewards for a place: the last entry that begins at or before it.
    public static T? SheetFor<T>(IEnumerable<T> sheets, Func<T, int> firstRank, int rank) where T : MasterRecord =>
        rank == 0 ? null : sheets.LastOrDefault(sheet => firstRank(sheet) <= rank);
}
