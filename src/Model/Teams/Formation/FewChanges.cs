using Quorvin.Model;

namespace Quorvin.Scene.OrderFormation.Logic;

/// Makes a line-up nearly as strong as it can be, while most of it stays as it is.
/// <param name="now">Isn't left as it is.</param>
/// <param name="best">Those who are the best one by one.</param>
/// <param name="strengthOf">What a line-up is worth.</param>
sealed class FewChanges(List<TeamCharacter> now, List<TeamCharacter> best, Func<List<TeamCharacter>, int> strengthOf)
{
    readonly List<TeamCharacter> standing = now.Copies();
    readonly HandWork work = new(strengthOf);
    int strength, enough;       // of those who stand there, and of those who shall

    public List<TeamCharacter> Make()
    {
        if (now.Exists(cell => cell.Character?.IsInPractice() == true)) return InBestOrder(best);
        FillBench(now);     // first: a long bench counts by its average, and nobody is left out for that
        strength = strengthOf(now);
        var calm = now.Copies();
        var strongest = new[] { now, best }.Select(InBestOrder).MaxBy(strengthOf)!;
        enough = EnoughFor(strengthOf(strongest));
        if (!work.Reach(calm, enough)) calm = strongest;
        KeepPlaces(calm);
        FillBench(calm);
        SeatTheStrong(calm);
        GiveJobs(calm);
        AutoFormation.LiftBetterBats(calm, strengthOf);
        return [.. calm.OrderBy(cell => cell.battingOrder)];
    }

    int EnoughFor(int most) => most <= strength * (1 + AutoFormation.Slight) ? strength
        : (int)Math.Ceiling(Math.Max(most / (1 + AutoFormation.Slight), strength + (most - strength) * AutoFormation.NearlyAll));

    List<TeamCharacter> InBestOrder(List<TeamCharacter> cells)
    {
        work.Improve(cells);
        var ordered = AutoFormation.ReorderStartingMember(cells.Copies());
        work.Improve(ordered);
        bool isBetter = PlaceOfPitcher(cells) >= PlaceOfPitcher(ordered) && strengthOf(cells) > strengthOf(ordered);
        return [.. (isBetter ? cells : ordered).OrderBy(cell => cell.battingOrder)];
    }

    static int PlaceOfPitcher(List<TeamCharacter> cells) => cells.Find(cell => cell.Position == Position.Index.Pitcher)!.battingOrder;

    void FillBench(List<TeamCharacter> cells)
    {
        foreach (var girl in best.Select(cell => cell.Character).OfType<Character>())
        {
            if (cells.Count(cell => cell.id != 0) >= best.Count(cell => cell.id != 0)) return;
            if (cells.Find(cell => cell is { id: 0, IsBenchMember: true }) is { } seat && girl.GoesWith(cells)) seat.id = girl.id;
        }
    }

    // Who still starts plays and bats where she did.
    void KeepPlaces(List<TeamCharacter> cells)
    {
        foreach (var old in standing.Where(old => old is { id: not 0, IsStartingMember: true }))
        {
            if (cells.Find(cell => cell.id == old.id) is not { IsStartingMember: true } girl) continue;
            if (cells.Find(cell => cell.position == old.position) is { } there && there != girl && there.IsOpenTo(girl.Character!) && girl.IsOpenTo(there.Character!))
                Keep(() => (girl.position, girl.pitcherTurn, there.position, there.pitcherTurn) = (there.position, there.pitcherTurn, girl.position, girl.pitcherTurn));
            if (cells.Find(cell => cell.battingOrder == old.battingOrder) is { } next && next != girl)
                Keep(() => (girl.battingOrder, next.battingOrder) = (next.battingOrder, girl.battingOrder));
        }

        void Keep(Action change)
        {
            change();
            if (strengthOf(cells) < enough) change();
        }
    }

    // Who has just made way, or is better than one of the nine, isn't left out for somebody weaker. No further pitchers come for it.
    void SeatTheStrong(List<TeamCharacter> cells)
    {
        int least = cells.GetStartingMembers().Min(cell => cell.EvaluationScore);
        foreach (var girl in work.Girls.Where(girl => !cells.Exists(cell => cell.id == girl.id)).OrderByDescending(girl => girl.Evaluation.EvaluationScore).ToList())
        {
            bool makesWay = standing.Exists(old => old.id == girl.id);
            if (!makesWay && girl.Evaluation.EvaluationScore <= least) continue;
            foreach (var seat in cells.Where(cell => cell is { id: not 0, IsBenchMember: true } && cell.IsOpenTo(girl) && cell.PlayedBy(girl).EvaluationScore > cell.EvaluationScore)
                .OrderByDescending(cell => cell.Character!.IsPitcher() == girl.IsPitcher()).ThenBy(cell => cell.EvaluationScore))
            {
                if (!makesWay && seat.Character!.IsPitcher() != girl.IsPitcher()) break;
                if (!girl.GoesWith(cells.FindAll(cell => cell != seat))) continue;
                ulong weaker = seat.id;
                seat.id = girl.id;
                if (strengthOf(cells) >= enough) break;
                seat.id = weaker;
            }
        }
    }

    // A reliever who has just come does what she is best at.
    void GiveJobs(List<TeamCharacter> cells)
    {
        foreach (var wanted in best.Where(cell => cell is { IsBenchMember: true, pitcherTurn: not 0 } && !standing.Exists(old => old.id == cell.id)))
        {
            if (cells.Find(cell => cell.id == wanted.id) is not { IsBenchMember: true } girl) continue;
            foreach (var cell in cells) cell.pitcherTurn &= ~wanted.pitcherTurn;
            girl.pitcherTurn = wanted.pitcherTurn;
        }
    }
}
