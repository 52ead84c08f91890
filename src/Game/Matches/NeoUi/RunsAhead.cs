namespace Quorvin.Match.Game.NeoUi;

using Quorvin.Match.Data;
using Quorvin.Match.NeoLogic.LuaData;

/// The runs that a pitcher is expected to allow until the end of the match. The chances on the cards only cover this inning, but
/// a new pitcher stays for all that are left.
public static class RunsAhead
{
    const int MostInAnInning = 6;

    static readonly MatchMoment NewInning = new(0, 0, 0, 0);

    public static double Now => Of(Context.LogicCore.CurrentInning().atBatInfo);

    /// The same with a pitcher from the bench.
    public static double With(Tactics relief, PlayerBase coming) => Of(LuaHelper.GetAtBatWith(relief.Id, coming.memberId));

    /// The runs from the next half in the field on, while the side is still at bat.
    public static double InField => Of(LuaHelper.GetReachInField(), NewInning);

    /// The same with a pitcher from the bench.
    public static double InFieldWith(PlayerBase next) => Of(LuaHelper.GetReachInField(next.memberId), NewInning);

    static double Of(AtBatInfo atBat) => Of(LuaHelper.GetReachAhead(atBat),
        Context.AtBat.AfterGameSituation is var now ? new(0, 0, now.outCount, now.baseSituation.Taken) : default);

    /// <param name="first">The situation at the beginning of the first of these innings.</param>
    static double Of(List<double> reachByInning, MatchMoment first) =>
        reachByInning.Select((reach, inning) => (inning == 0 ? first : NewInning) with { Reach = [reach, reach, reach] })
            .Sum(moment => Enumerable.Range(1, MostInAnInning).Sum(moment.ChanceOf));
}
