using Quorvin.Model;
using Quorvin.Model.TeamSkill;
using Quorvin.Scene.Order;

namespace Quorvin.Scene.OrderFormation.Logic;

/// Chooses who sits on the bench behind nine starters. Only the strongest count there, so the other seats are for what a match needs.
sealed class BenchPicker
{
    const int PitchersTried = 3;

    readonly int seats;
    readonly GroupBonuses bonuses;

    /// The cards that can't be in a team with each one, herself among them.
    readonly int[][] excluded;

    readonly Contender[] relievers, closers, strongest, fielders, sitting, leaders, friends;

    /// Those of the choice that is being made.
    readonly List<Contender> seated = [];
    readonly bool[] isOut;

    /// <param name="now">Who is there, with the same job, keeps it if nobody is clearly better.</param>
    /// <param name="leads">What each card is worth as a captain. One who is best at that always has a seat.</param>
    /// <param name="captain">She leads them now.</param>
    /// <param name="circles">What each card brings wherever she is.</param>
    public BenchPicker(int seats, List<Character> cards, int[][] excluded, List<TeamCharacter> now, int[] leads, int captain, int[] circles, GroupBonuses bonuses)
    {
        (this.seats, this.excluded, this.bonuses, isOut) = (seats, excluded, bonuses, new bool[cards.Count]);
        relievers = Pitchers(Position.Index.Receiver);
        closers = Pitchers(Position.Index.Closer);
        strongest = [.. cards.Select((girl, card) => new Contender(card, girl, Position.Index.Bench) { HasPlace = now.Exists(cell => cell.id == girl.id) })
            .OrderByDescending(girl => girl.Strength)];
        fielders = Array.FindAll(strongest, girl => girl.Girl.IsFielder());
        sitting = [.. strongest.OrderByDescending(girl => girl.Claim)];
        leaders = [.. strongest.Where(girl => leads[girl.Card] > 0 || girl.Profile == captain).OrderByDescending(girl => leads[girl.Card]).ThenByDescending(girl => girl.Profile == captain)];
        friends = [.. strongest.Where(girl => circles[girl.Card] > 0).OrderByDescending(girl => circles[girl.Card])];

        Contender[] Pitchers(Position.Index job) => [.. cards.Index().Where(card => card.Item.IsPitcher())
            .Select(card => new Contender(card.Index, card.Item, job) { HasPlace = now.Exists(cell => cell.id == card.Item.id && cell.IsBenchMember && cell.PitcherPosition == job) })
            .OrderByDescending(girl => girl.EvaluationScore)];
    }

    /// The list is filled anew by the next call.
    public List<Contender> Behind(Contender[] nine)
    {
        seated.Clear();
        Array.Clear(isOut);
        foreach (var girl in nine) Exclude(girl);
        Seat(fielders, TeamGradeScoreCalculator.CountingOfEach);
        SeatPitchers(nine[0], bonuses.RankOf([.. nine, .. seated]));
        if (Array.TrueForAll(nine, girl => girl.Element == nine[0].Element)) Seat(Array.FindAll(strongest, girl => girl.Element == nine[0].Element), TeamGradeScoreCalculator.CountingOfEach);
        if (Array.Find(leaders, girl => !isOut[girl.Card] || IsIn(girl, nine)) is { } leader) Seat([leader], 1);
        Seat(friends, seats);
        if (!seated.Exists(IsCatcher) && Array.Find(sitting, girl => !isOut[girl.Card] && IsCatcher(girl)) is { } catcher) Seat([catcher], 1);
        Seat(sitting, seats);
        return seated;
    }

    /// What such a bench brings to the team's strength.
    public static int StrengthOf(List<Contender> bench)
    {
        var jobs = bench.ToLookup(girl => girl.Place == Position.Index.Bench, girl => girl.Strength);
        return Shown(jobs[false].Sum() + jobs[true].OrderDescending().Take(TeamGradeScoreCalculator.CountingOfEach).Sum());
    }

    static int Shown(int strength) => ScoreParts.Shown(strength * TeamGradeScoreCalculator.ShareOfBench);

    static bool IsCatcher(Contender girl) => girl.Girl.MainPosition == Position.Index.Catcher;

    bool IsIn(Contender leader, Contender[] nine) => Array.Exists(nine, girl => girl.Profile == leader.Profile) || seated.Exists(girl => girl.Profile == leader.Profile);

    // The two who bring most, together with the starter.
    void SeatPitchers(Contender starter, int rank)
    {
        (Contender Relief, Contender? Closer)? best = null;
        var most = (Strength: -1, Claim: 0f);
        var free = FirstOf(closers);
        foreach (var relief in FirstOf(relievers))
        {
            foreach (var closer in free.FindAll(girl => !excluded[relief.Card].Contains(girl.Card)).DefaultIfEmpty())
            {
                int strength = Shown(relief.Strength + (closer?.Strength ?? 0)) + bonuses.OfPitchers(starter, relief, closer, rank);
                var worth = (strength, relief.Claim + (closer?.Claim ?? 0));
                if (worth.CompareTo(most) > 0) (best, most) = ((relief, closer), worth);
            }
        }
        if (best is not { } pitchers) return;
        Seat([pitchers.Relief], 1);
        if (pitchers.Closer != null) Seat([pitchers.Closer], 1);

        List<Contender> FirstOf(Contender[] pitchers) => [.. pitchers.Where(girl => !isOut[girl.Card]).Index().Where(girl => girl.Index < PitchersTried || girl.Item.HasPlace).Select(girl => girl.Item)];
    }

    void Seat(Contender[] girls, int most)
    {
        foreach (var girl in girls)
        {
            if (most == 0 || seated.Count == seats) return;
            if (isOut[girl.Card]) continue;
            seated.Add(girl);
            Exclude(girl);
            most--;
        }
    }

    void Exclude(Contender girl)
    {
        foreach (int card in excluded[girl.Card]) isOut[card] = true;
    }
}
