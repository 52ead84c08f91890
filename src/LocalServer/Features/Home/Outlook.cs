/*
 * Collects what the home screen can announce for the next day: cup matches, the next login stamp,
 * and one event that begins and one that ends.
 */
using Tomorrow = Quorvin.Model.Tomorrow;

namespace Quorvin.LocalServer;

/// The events of tomorrow that are certain.
static class Outlook
{
    public static Tomorrow Of(Call c)
    {
        // A round that ends exactly at from still belongs to today, while one that ends exactly at
        // until has its last day tomorrow.
        long from = c.StartOf(c.Today + 1), until = c.StartOf(c.Today + 2);
        EventRound[] rounds =
        [
            .. Enum.GetValues<WeeklyEvent>().Where(what => Events.IsKnown(c, what)).Select(what => EventRound.Nearest(what, from))
                .Where(round => !Events.IsOver(c.Save, round)),
        ];
        return new()
        {
            startAt = from,
            cupMatches = CompetitionMatches.Tomorrow(c),
            stamp = LoginBonuses.Next(c).FirstOrDefault(),
            begins = Array.Find(rounds, round => round.StartAt >= from && round.StartAt < until)?.Event,
            lastDayOf = Array.Find(rounds, round => round.EndAt > from && round.EndAt <= until)?.Event,
        };
    }
}
