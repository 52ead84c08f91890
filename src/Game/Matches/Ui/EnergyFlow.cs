namespace Quorvin.Match.Game.Ui;

using Quorvin.Match.Data;

/// The energy that is left, the inning, and what the players have used so far for orders of their own.
public readonly record struct EnergyFlow(int Left, int Inning, int SpentByPlayers)
{
    public static EnergyFlow Now => new(Context.LogicCore.RemainCost, Context.AtBat.InningNumber, Context.LogicCore.Simulator!.spentByPlayers);

    /// Before the last inning all of it comes back.
    public bool IsFilledSince(EnergyFlow before) => Inning >= MatchCommon.InningMax && before.Inning < MatchCommon.InningMax;

    /// "New inning: +4": where the difference comes from, besides the skipper's own orders. Empty if there is none.
    public string WordsSince(EnergyFlow before)
    {
        int innings = Inning - before.Inning, spent = SpentByPlayers - before.SpentByPlayers, gained = Left - before.Left + spent;
        string income = innings == 0 || gained <= 0 ? ""
            : IsFilledSince(before) ? Localize.I.Get("MatchBenchEnergyFull")
            : innings == 1 ? Localize.I.Format("MatchBenchEnergyInning", gained)
            : Localize.I.Format("MatchBenchEnergyInnings", gained, innings);
        string use = spent > 0 ? Localize.I.Format("MatchBenchEnergyPlayers", spent) : "";
        return string.Join(Localize.I.Get("ListSeparator"), new[] { income, use }.Where(words => words != ""));
    }
}
