namespace Quorvin.Match.Game.Ui;

/// The energy that is left, the inning, what the players have used so far for orders of their own, what has come back for orders that
/// weren't needed, and in which half.
public readonly record struct EnergyFlow(int Left, int Inning, int SpentByPlayers, int Repaid = 0, bool IsTop = false)
{
    public static EnergyFlow Now => new(Context.LogicCore.RemainCost, Context.AtBat.InningNumber,
        Context.LogicCore.Simulator!.spentByPlayers, Context.LogicCore.Simulator.PlayerTeam().repaid, Context.AtBat.TopFlag);

    /// Before the ninth inning all of it comes back, and before each one after it.
    public bool IsFilledSince(EnergyFlow before) => MatchCommon.IsDecidingInning(Inning) && before.Inning < Inning;

    /// "Each inning: +4": where the difference comes from, besides the skipper's own orders. Empty if there is none.
    /// In the inning before the last that alone is told: all comes back, and who reads of four more would save them.
    public string WordsSince(EnergyFlow before, int each)
    {
        int spent = SpentByPlayers - before.SpentByPlayers, back = Repaid - before.Repaid, gained = Left - before.Left + spent - back;
        string income = Inning == before.Inning || Inning == MatchCommon.InningMax - 1 || gained <= 0 ? ""
            : IsFilledSince(before) ? Localize.I.Get("MatchBenchEnergyFilled") : IncomeOf(each);
        string use = spent > 0 ? Localize.I.Format("MatchBenchEnergyPlayers", spent) : "";
        // In another half nobody knows any more which order it was.
        string repaid = back > 0 && (Inning, IsTop) == (before.Inning, before.IsTop) ? Localize.I.Format("MatchBenchEnergyRepaid", back) : "";
        // Its exclamation mark ends the line.
        string[] news = IsFilledSince(before) && income != "" ? [use, income] : [income, repaid, use];
        return Localize.I.List(news.Where(words => words != ""));
    }

    /// What the next inning brings.
    public static string IncomeOf(int each) => Localize.I.Format("MatchBenchEnergyInning", each);
}
