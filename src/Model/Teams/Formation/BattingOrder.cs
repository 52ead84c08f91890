using System.Numerics;
using Quorvin.Model;
using Quorvin.Model.TeamSkill;

namespace Quorvin.Scene.OrderFormation.Logic;

/// Finds the batting order of nine girls. It differs from the standard order where that brings a bonus, but only between
/// girls with similar values: a weak batter in the middle costs more matches than a bonus wins.
sealed class BattingOrder(GroupBonuses bonuses)
{
    const int Turns = MyOrder.StartingMemberOrderMax, Third = Turns / 3, Nine = (1 << Turns) - 1;
    const float AboutAsGood = 0.87f;

    /// All groups of three, as bits and as lists.
    static readonly (int Bits, int[] Girls)[] Trios =
    [
        .. Enumerable.Range(0, Nine + 1).Where(bits => BitOperations.PopCount((uint)bits) == Third)
            .Select(bits => (bits, Enumerable.Range(0, Turns).Where(girl => (bits >> girl & 1) != 0).ToArray())),
    ];

    static readonly int[][] Ways = [[0, 1, 2], [0, 2, 1], [1, 0, 2], [1, 2, 0], [2, 0, 1], [2, 1, 0]];

    /// For each place, the girl in the standard order, and as bits all who are allowed there.
    int[] usual = [];
    readonly int[] open = new int[Turns];

    /// The value of each group of three in each third of the order: mainly its bonus, then the number of
    /// girls who keep their standard places. Negative if the group isn't allowed.
    readonly int[][] worth = [new int[Nine + 1], new int[Nine + 1], new int[Nine + 1]];

    /// The index of the girl for each place.
    public static int[] Usual(IReadOnlyList<Bat> girls)
    {
        int[] batters = new int[girls.Count];
        int taken = 0;
        foreach (int turn in AutoFormation.AutoCompositionOrder)
        {
            if (turn > girls.Count) continue;
            int best = -1;
            for (int girl = 0; girl < girls.Count; girl++)
                if ((taken >> girl & 1) == 0 && (best < 0 || girls[girl].In(turn) > girls[best].In(turn))) best = girl;
            taken |= 1 << best;
            batters[turn - 1] = best;
        }
        return batters;
    }

    /// The points for their bonuses.
    public int PointsOf(Contender[] nine, int rank) => rank < TeamSkillOracle.BonusStartRank ? 0 : Best(nine, rank).Worth / (Turns + 1);

    /// The index of the girl for each place.
    public int[] Of(Contender[] nine, int rank) =>
    [
        .. Best(nine, rank).Thirds.SelectMany((bits, third) =>
        {
            int[] girls = Array.Find(Trios, trio => trio.Bits == bits).Girls;
            return Ways.MaxBy(way => Kept(girls, way, third))!.Select(i => girls[i]);
        }),
    ];

    (int[] Thirds, int Worth) Best(Contender[] nine, int rank)
    {
        usual = Usual(Array.ConvertAll(nine, girl => girl.Bat));
        for (int turn = 0; turn < Turns; turn++)
        {
            float least = AboutAsGood * nine[usual[turn]].Bat.In(turn + 1);
            open[turn] = 0;
            for (int girl = 0; girl < Turns; girl++)
                if (nine[girl].Bat.In(turn + 1) >= least) open[turn] |= 1 << girl;
        }
        for (int third = 0; third < worth.Length; third++)
            foreach (var (bits, girls) in Trios) worth[third][bits] = WorthOf(girls, third, nine, rank);
        (int[] Thirds, int Worth) best = ([], -1);
        foreach (var (lead, _) in Trios)
        {
            if (worth[0][lead] < 0) continue;
            foreach (var (cleanup, _) in Trios)
            {
                int bottom = Nine & ~lead & ~cleanup;
                if ((lead & cleanup) != 0 || worth[1][cleanup] < 0 || worth[2][bottom] < 0) continue;
                int all = worth[0][lead] + worth[1][cleanup] + worth[2][bottom];
                if (all > best.Worth) best = ([lead, cleanup, bottom], all);
            }
        }
        return best;
    }

    int WorthOf(int[] girls, int third, Contender[] nine, int rank)
    {
        int kept = -1;
        foreach (int[] way in Ways) kept = Math.Max(kept, Kept(girls, way, third));
        return kept < 0 ? kept : kept + (Turns + 1) * bonuses.OfBatters(third, nine[girls[0]], nine[girls[1]], nine[girls[2]], rank);
    }

    /// How many of them keep their standard places; negative if one isn't allowed.
    int Kept(int[] girls, int[] way, int third)
    {
        int kept = 0;
        for (int i = 0; i < Third; i++)
        {
            int girl = girls[way[i]], turn = third * Third + i;
            if ((open[turn] >> girl & 1) == 0) return -1;
            if (usual[turn] == girl) kept++;
        }
        return kept;
    }
}
