using Quorvin.Match;
using Quorvin.Match.Data;
using Quorvin.Match.Game.NeoUi;

namespace Quorvin.Workbench.Baseball;

/// The situation before an at-bat, as the player sees it.
/// <param name="Runs">In this half so far.</param>
/// <param name="Why">The reason why the match asks the player. Null when it doesn't.</param>
sealed record AtBatNow(GameSituation Now, MatchMoment Moment, int Inning, int Runs, string? Why)
{
    public const string Duel = "Duel";

    public bool IsAsked => Why != null;
    public bool IsLate => Inning >= MatchCommon.LateInning;
    public bool Bats => Now.isPlayerTurn;

    /// Valid until she has given an order.
    public string Words => $"{Inning} {Now.playerScore}-{Now.rivalScore} {Now.baseSituation.Taken} {Now.outCount} "
        + $"energy {Context.LogicCore.RemainCost}, at {new AtBatOutlook().Main.Before} %";
}
