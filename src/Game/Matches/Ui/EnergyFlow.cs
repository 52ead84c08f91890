namespace Quorvin.Match.Game.Ui;

/// The energy that is left, and what has moved it since the match began, besides the skipper's own orders.
public readonly record struct EnergyFlow(int Left, int FromInnings, int FromBatters, int FromRuns, int SpentByPlayers)
{
    public static EnergyFlow Now
    {
        get
        {
            var simulator = Context.LogicCore.Simulator!;
            var regained = simulator.PlayerTeam().regained;
            return new(Context.LogicCore.RemainCost, regained.Int("innings"), regained.Int("batters"), regained.Int("runs"), simulator.spentByPlayers);
        }
    }

    /// "+3 between innings, +2 for their runs": what adds up to the difference.
    public string WordsSince(EnergyFlow before)
    {
        (string Key, int Amount)[] parts =
        [
            ("Innings", FromInnings - before.FromInnings), ("Batters", FromBatters - before.FromBatters), ("Runs", FromRuns - before.FromRuns),
            ("Players", SpentByPlayers - before.SpentByPlayers),
        ];
        return string.Join(Localize.I.Get("ListSeparator"), parts.Where(part => part.Amount > 0).Select(part => Localize.I.Format($"MatchBenchEnergy{part.Key}", part.Amount)));
    }
}
