using Quorvin.Model.Master;

namespace Quorvin.LocalServer;

/// What all weekly events share: when they are on, and how they pay.
static class Events
{
    const int GemsForTrophy = 30; // that the school has already

    public static EventPlan PlanOf(Call c) => c.Content.Record<EventPlan>("events");

    /// Whether the school is far enough for it.
    public static bool IsKnown(Call c, WeeklyEvent what) =>
        c.Save.User.youthRank >= (what == WeeklyEvent.Contest ? c.Constants.teamContest.youthRankLimit : c.Constants.ranking.youthRankLimit);

    /// The round that the school may know of now. After a look into the future, this one doesn't begin again, but the next does.
    public static EventRound? RoundOf(Call c, WeeklyEvent what)
    {
        if (!IsKnown(c, what) || EventRound.At(what, c.Now) is not { } round) return null;
        int last = c.Save.Events.Of(what).round;
        if (last > round.Number + 1) c.Save.Events.Begin(round with { Number = round.Number + 1 });
        return round.Number >= last ? round : null;
    }

    /// The school has seen a later one, before its clock was set back.
    public static bool IsOver(Save? school, EventRound round) => school != null && school.Events.Of(round.Event).round > round.Number;

    /// Refuses the request when the event with this number isn't there.
    public static EventRound RoundOf(Call c, WeeklyEvent what, int number) =>
        RoundOf(c, what) is { } round && round.Number == number ? round : throw new Refusal(Reason.NoEvent);

    /// What the school has done in a round, beginning with nothing.
    public static T EntryOf<T>(Call c, EventRound round) where T : EventBook.Entry
    {
        Deliver(c);
        return EntryOf<T>(c, round.Event, round.Number) ?? (T)c.Save.Events.Begin(round);
    }

    /// Nothing, unless it was the school's latest round.
    public static T? EntryOf<T>(Call c, WeeklyEvent what, int round) where T : EventBook.Entry =>
        c.Save.Events.Of(what) is T entry && entry.round == round ? entry : null;

    /// Sends what nobody has fetched in time, and what comes by itself.
    public static void Deliver(Call c)
    {
        var book = c.Save.Events;
        if (IsDue(c, WeeklyEvent.Ranking)) RankingEvents.Pay(c, book.ranking);
        if (IsDue(c, WeeklyEvent.Scarecrow)) ScarecrowEvents.Pay(c, book.scarecrow);
        if (IsDue(c, WeeklyEvent.Collecting)) Collecting.Pay(c, book.collecting);
        if (IsDue(c, WeeklyEvent.Contest)) Contests.Pay(c, book.contest);
    }

    static bool IsDue(Call c, WeeklyEvent what)
    {
        var entry = c.Save.Events.Of(what);
        var round = new EventRound(what, entry.round);
        return entry is { round: > 0, receivedAt: 0 } && c.Now >= (what == WeeklyEvent.Collecting ? round.CountedAt : round.ResultEndAt);
    }

    public static void Send(Call c, string letter, IEnumerable<GiftableReward> rewards)
    {
        foreach (var reward in rewards)
        {
            bool known = reward.giftableType == $"{GiftableType.Trophy}" && c.Save.Trophies.ids.Contains(reward.giftableId);
            Presents.Put(c, letter, known ? new("PointResource::Star", 1, GemsForTrophy) : reward);
        }
    }

    /// The best ones, the highest first.
    public static void Keep(List<int> best, int score, int most)
    {
        best.Add(score);
        best.Sort((one, other) => other.CompareTo(one));
        if (best.Count > most) best.RemoveRange(most, best.Count - most);
    }

    /// The sheet for a place: the last one that begins at it or before.
    public static T? SheetFor<T>(IEnumerable<T> sheets, Func<T, int> firstRank, int rank) where T : MasterRecord =>
        rank == 0 ? null : sheets.LastOrDefault(sheet => firstRank(sheet) <= rank);
}
