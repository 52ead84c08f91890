using Quorvin.Match;
using Quorvin.Match.Game.NeoUi;

namespace Quorvin.Workbench.Baseball;

/// How often there are duels, and whether their choices matter.
sealed class DuelCounts : Measure
{
    /// For each duel, the number of available tactics, and of useful ones.
    readonly List<(int Inning, int Cards, int Helpful)> duels = [];

    public override void Look(AtBatNow atBat, string school)
    {
        if (atBat.Why != AtBatNow.Duel) return;
        duels.Add((atBat.Inning, OrderMenu.ForPlay().Payable.Count(),
            LogicCore.GetValidTactics().Count(order => order is { IsLeftToBench: false, Substitution: false, EnoughCost: true }
                && new OrderOffer(order, new()).Gain >= OrderOffer.Least)));
    }

    public override void Report() => Console.WriteLine($"duels by inning: {duels.Select(duel => duel.Inning).Counted()}; "
        + $"a choice in {duels.Percent(duel => duel.Cards > 1)}, several that help in {duels.Percent(duel => duel.Helpful > 1)}");
}
