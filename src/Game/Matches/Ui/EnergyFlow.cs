namespace Quorvin.Match.Game.Ui;

/// What affects the player's energy: the amount left, the inning and half, the energy that the team has spent by itself, and the
/// energy returned for unneeded orders.
public readonly record struct EnergyFlow(int Left, int Inning, int SpentByPlayers, int Repaid = 0, bool IsTop = false)
{
    public static EnergyFlow Now => new(Context.LogicCore.RemainCost, Context.AtBat.InningNumber,
        Context.LogicCore.Simulator!.spentByPlayers, Context.LogicCore.Simulator.PlayerTeam().repaid, Context.AtBat.TopFlag);

    /// The energy is completely filled before the ninth inning, and before each one after it.
    public bool IsFilledSince(EnergyFlow before) => MatchCommon.IsDecidingInning(Inning) && before.Inning < Inning;

    /// Energy came back from an order of the same half. In another half, nobody remembers which order it was.
    public bool IsRepaidSince(EnergyFlow before) => Repaid > before.Repaid && (Inning, IsTop) == (before.Inning, before.IsTop);

    /// Explains a change that doesn't come from the player's own orders, for example "Each inning: +4". Empty if there is none.
    /// When the ninth inning fills the energy, only that is mentioned.
    public string WordsSince(EnergyFlow before, int each)
    {
        int spent = SpentByPlayers - before.SpentByPlayers, back = Repaid - before.Repaid, gained = Left - before.Left + spent - back;
        string income = Inning == before.Inning || Inning == MatchCommon.InningMax - 1 || gained <= 0 ? ""
            : IsFilledSince(before) ? Localize.I.Get("MatchBenchEnergyFilled") : IncomeOf(each);
        string use = spent > 0 ? Localize.I.Format("MatchBenchEnergyPlayers", spent) : "";
        string repaid = IsRepaidSince(before) ? Localize.I.Format("MatchBenchEnergyRepaid", back) : "";
        // This text ends with an exclamation mark, so it has to come last.
        string[] news = IsFilledSince(before) && income != "" ? [use, income] : [income, repaid, use];
        return Localize.I.List(news.Where(words => words != ""));
    }

    /// The energy that the next inning brings.
    public static string IncomeOf(int each) => Localize.I.Format("MatchBenchEnergyInning", each);
}
