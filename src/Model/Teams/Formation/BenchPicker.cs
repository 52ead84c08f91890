using Quorvin.Model;
using Quorvin.Scene.Order;

namespace Quorvin.Scene.OrderFormation.Logic;

/// Chooses the bench for nine starters: the girls who add most, and those that are needed in a match.
sealed class BenchPicker
{
    /// In a sorted list of girls, this many are enough to find the best one.
    const int FirstFew = 3;

    readonly int members, seats;

    /// The fraction of a girl's strength that counts on a bench of this size.
    readonly float share;

    readonly Customs customs;
    readonly GroupBonuses bonuses;

    // The same indices as in StrongestTeam.
    readonly int[][] excluded;
    readonly int[] circles;

    readonly Contender[] relievers, closers, strongest;

    /// The cards of each girl who has to stay.
    readonly Contender[][] staying;

    /// The girls chosen so far.
    readonly List<Contender> seated = [];
    readonly bool[] isOut;

    /// <param name="now">The current bench, which determines the size. Its girls are kept unless others are better.</param>
    /// <param name="staying">Girls who are put on the bench if they aren't starters.</param>
    public BenchPicker(List<Character> cards, int[][] excluded, List<TeamCharacter> now, int[] staying, int[] circles,
        Customs customs, GroupBonuses bonuses)
    {
        (this.excluded, this.circles, this.customs, this.bonuses) = (excluded, circles, customs, bonuses);
        (members, seats, isOut) = (now.CountOnBench(), now.SeatsOnBench(), new bool[cards.Count]);
        share = 0.1f * TeamGradeScoreCalculator.ShareOfBench(members);
        (relievers, closers, strongest) = (Sitting(Position.Index.Receiver), Sitting(Position.Index.Closer), Sitting(Position.Index.Bench));
        this.staying = Array.ConvertAll(staying, girl => Array.FindAll(strongest, card => card.Profile == girl));

        Contender[] Sitting(Position.Index job) => [.. cards.Index().Where(card => job == Position.Index.Bench || card.Item.IsPitcher())
            .Select(card => new Contender(card.Index, card.Item, job)
                { HasPlace = now.Exists(cell => cell.id == card.Item.id && cell.IsBenchMember
                    && (cell.pitcherTurn == 0 ? Position.Index.Bench : cell.PitcherPosition) == job) })
            .OrderByDescending(WorthOf).ThenByDescending(girl => girl.HasPlace)];
    }

    /// The returned list is reused by the next call.
    /// <param name="wished">The rank that the team should reach with the bench, if possible.</param>
    public List<Contender> Behind(Contender[] nine, int wished = 0)
    {
        seated.Clear();
        Array.Clear(isOut);
        foreach (var girl in nine) Exclude(girl);
        int rank = bonuses.RankOf([.. nine, .. strongest.Where(girl => !isOut[girl.Card]).Take(FirstFew)]);
        SeatPitchers(nine[0], rank);
        int least = Math.Clamp(customs.Others + seated.Count, members, seats);
        foreach (var girl in staying) Seat(girl, seated.Count + 1);
        if (wished > 0)
        {
            var (count, evaluation) = bonuses.NeededFor(wished);
            int missing = count - nine.Concat(seated).Count(girl => girl.EvaluationScore >= evaluation);
            Seat(Array.FindAll(strongest, girl => girl.EvaluationScore >= evaluation), seated.Count + missing);
        }
        if (Array.TrueForAll(nine, girl => girl.Element == nine[0].Element))
        {
            var element = nine[0].Element;
            int missing = bonuses.BenchFor(element, rank) - seated.Count(girl => girl.Element == element);
            if (missing > 0) Seat(Array.FindAll(strongest, girl => girl.Element == element), Math.Min(least, seated.Count + missing));
        }
        Seat(strongest, least);
        SeatWhoeverHelps();
        return seated;
    }

    /// What the bench adds to the team's strength.
    public static int StrengthOf(List<Contender> bench) => Shown(bench.Sum(girl => girl.Strength), bench.Count);

    float WorthOf(Contender girl) => girl.Strength * share + circles[girl.Card];

    static int Shown(int strength, int members) => ScoreParts.Shown(strength * TeamGradeScoreCalculator.ShareOfBench(members));

    // The two pitchers who add most, together with the starting pitcher.
    void SeatPitchers(Contender starter, int rank)
    {
        if (customs.Relievers == 0) return;
        (Contender Relief, Contender? Closer)? best = null;
        var most = (Strength: -1f, Kept: 0);
        var free = customs.Relievers > 1 ? FirstOf(closers) : [];
        float[] freed = Array.ConvertAll(staying, WorthOfHerSeat);
        foreach (var relief in FirstOf(relievers))
        {
            foreach (var closer in free.FindAll(girl => !excluded[relief.Card].Contains(girl.Card)).DefaultIfEmpty())
            {
                float strength = WorthOf(relief) + (closer == null ? 0 : WorthOf(closer)) + bonuses.OfPitchers(starter, relief, closer, rank)
                    + FreedBy(relief) + (closer == null ? 0 : FreedBy(closer));
                var worth = (strength, (relief.HasPlace ? 1 : 0) + (closer?.HasPlace == true ? 1 : 0));
                if (worth.CompareTo(most) > 0) (best, most) = ((relief, closer), worth);
            }
        }
        if (best is not { } pitchers) return;
        Seat([pitchers.Relief], seats);
        if (pitchers.Closer != null) Seat([pitchers.Closer], seats);

        List<Contender> FirstOf(Contender[] pitchers) => [.. pitchers.Where(girl => !isOut[girl.Card]).Index()
            .Where(girl => girl.Index < FirstFew || girl.Item.HasPlace || Staying(girl.Item) >= 0).Select(girl => girl.Item)];

        float FreedBy(Contender girl) => Staying(girl) is >= 0 and var i ? freed[i] : 0;

        int Staying(Contender girl) => Array.FindIndex(staying, cards => cards.Length > 0 && cards[0].Profile == girl.Profile);
    }

    // What another pitcher would add in the same seat, because one has to be on the bench anyway.
    float WorthOfHerSeat(Contender[] cards) => Array.Find(cards, girl => !isOut[girl.Card]) is { } idle
        && strongest.Where(girl => !isOut[girl.Card]).ElementAtOrDefault(Math.Max(0, members - customs.Relievers - 1)) is { } other
        ? WorthOf(other) - WorthOf(idle) : 0;

    // A longer bench counts by its average.
    void SeatWhoeverHelps()
    {
        int strength = seated.Sum(girl => girl.Strength);
        while (seated.Count < seats && Array.Find(strongest, girl => !isOut[girl.Card]) is { } next
            && Shown(strength + next.Strength, seated.Count + 1) + circles[next.Card] >= Shown(strength, seated.Count))
        {
            strength += next.Strength;
            Seat([next], seats);
        }
    }

    /// <param name="until">The number of girls on the bench afterwards.</param>
    void Seat(Contender[] girls, int until)
    {
        foreach (var girl in girls)
        {
            if (seated.Count >= Math.Min(until, seats)) return;
            if (isOut[girl.Card]) continue;
            seated.Add(girl);
            Exclude(girl);
        }
    }

    void Exclude(Contender girl)
    {
        foreach (int card in excluded[girl.Card]) isOut[card] = true;
    }
}
