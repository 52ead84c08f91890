using Quorvin.Match;

namespace Quorvin.LocalServer;

/// Makes matches exciting: of several random courses, one is chosen in which neither side gets far
/// ahead. The winner is the same as in the first one, so the chances don't change.
static class OpenGames
{
    // In runs, after each inning, and from the seventh on.
    const int Far = 3, Near = 2;

    const int Draws = 60, SeventhInning = 7, LastInnings = 3;

    // In steps, of which each batter has two.
    const int OrderEvery = 10, Steps = 160;

    public static MatchStart Choose(Call c, MatchStart start)
    {
        start.ownDice = true;
        int first = start.seed;
        var others = new Random(first);     // derived from the first seed, so that the result is always the same
        int? winner = null;
        var (closest, least) = (first, int.MaxValue);       // used if no match stays close all the time
        string orders = SomeOrders(start);
        for (int draw = 0; draw < Draws; draw++)
        {
            start.seed = draw == 0 ? first : others.Next();
            string match = GameJson.Write(start);
            int[] leads = LeadsOf(c, match);
            winner ??= Math.Sign(leads[^1]);
            if (Math.Sign(leads[^1]) != winner) continue;
            if (IsOpen(leads) && IsOpen(LeadsOf(c, match, orders))) return start;
            int widest = leads.Take(MatchCommon.InningMax).TakeLast(LastInnings).Max(Math.Abs);
            if (widest < least) (closest, least) = (start.seed, widest);
        }
        start.seed = closest;
        return start;
    }

    /// The history of a player who gives various orders.
    static string SomeOrders(MatchStart start) => $"[{string.Join(',', Enumerable.Range(1, Steps / OrderEvery)
        .Select(i => $$"""{"step":{{i * OrderEvery}},"id":{{start.tactics[i % start.tactics.Length].id}},"tidal":false,"members":[]}"""))}]";

    /// A tie-break counts as close, even with many runs.
    static bool IsOpen(int[] leads) => leads.Take(MatchCommon.InningMax)
        .Select((lead, inning) => Math.Abs(lead) <= (inning + 1 >= SeventhInning ? Near : Far)).All(isNear => isNear);

    /// The lead of the visitors after each inning.
    static int[] LeadsOf(Call c, string match, string? orders = null)
    {
        var runs = c.Server.Umpire.Play(match, orders).InningScore;
        var (top, bottom, lead) = (runs.top!, runs.bottom ?? [], 0);
        return [.. top.Select((scored, inning) => lead += scored - bottom.ElementAtOrDefault(inning))];
    }
}
