using Quorvin.Match;

namespace Quorvin.LocalServer;

/// Matches that stay open to the end. Of the ways that chance may take, one comes in which neither side ever runs away.
/// Whoever would have won at the first draw wins there, too, so that nobody's chances change.
static class OpenGames
{
    // Runs, after each inning, and from the seventh on.
    const int Far = 3, Near = 2;

    const int Draws = 60, SeventhInning = 7, LastInnings = 3;

    // Of the steps, of which each batter has two.
    const int OrderEvery = 10, Steps = 160;

    public static MatchStart Choose(Call c, MatchStart start)
    {
        start.ownDice = true;
        int first = start.seed;
        var others = new Random(first);     // the same match stays the same, however often it is asked for
        int? winner = null;
        var (closest, least) = (first, int.MaxValue);       // for when none stays open all the time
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

    /// The history of somebody who orders now this, now that.
    static string SomeOrders(MatchStart start) => $"[{string.Join(',', Enumerable.Range(1, Steps / OrderEvery)
        .Select(i => $$"""{"step":{{i * OrderEvery}},"id":{{start.tactics[i % start.tactics.Length].id}},"tidal":false,"members":[]}"""))}]";

    /// A tie-break is close, however many runs it brings.
    static bool IsOpen(int[] leads) => leads.Take(MatchCommon.InningMax)
        .Select((lead, inning) => Math.Abs(lead) <= (inning + 1 >= SeventhInning ? Near : Far)).All(isNear => isNear);

    /// Of the side that bats first, after each inning.
    static int[] LeadsOf(Call c, string match, string? orders = null)
    {
        var runs = c.Server.Umpire.Play(match, orders).InningScore;
        var (top, bottom, lead) = (runs.top!, runs.bottom ?? [], 0);
        return [.. top.Select((scored, inning) => lead += scored - bottom.ElementAtOrDefault(inning))];
    }
}
