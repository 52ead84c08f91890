using Quorvin.Match;
using Quorvin.Match.Data;
using Quorvin.Match.Game.NeoUi;

namespace Quorvin.Workbench.Baseball;

/// What the skipper sees before an at-bat.
/// <param name="Runs">Of this half so far.</param>
/// <param name="Why">The match asks her. Null where it doesn't.</param>
sealed record AtBatNow(GameSituation Now, MatchMoment Moment, int Inning, int Runs, string? Why)
{
    public const string Duel = "Duel";

    public bool IsAsked => Why != null;
    public bool IsLate => Inning >= MatchCommon.LateInning;
    public bool Bats => Now.isPlayerTurn;

    /// Only as long as she has given no order.
    public string Words => $"{Inning} {Now.playerScore}-{Now.rivalScore} {Now.baseSituation.Taken} {Now.outCount} "
        + $"energy {Context.LogicCore.RemainCost}, at {new AtBatOutlook().Main.Before} %";
}
