namespace Quorvin.Match.Game.NeoUi;

using Quorvin.Match.Data;
using Quorvin.Match.NeoLogic.LuaData;

/// The runs that a pitcher would still allow if she stayed to the end. The chances on the cards only know of this inning, and a fresh arm
/// is for all that are left.
public static class RunsAhead
{
    const int MostInAnInning = 6;

    static readonly MatchMoment NewInning = new(0, 0, 0, 0);

    public static int Now => Of(Context.LogicCore.CurrentInning().atBatInfo);

    /// With somebody from the bench.
    public static int With(Tactics relief, PlayerBase coming) => Of(LuaHelper.GetAtBatWith(relief.Id, coming.memberId));

    /// From when her side is back in the field, while it bats.
    public static double InField => Of(LuaHelper.GetReachInField(), NewInning);

    /// The same with somebody from the bench.
    public static double InFieldWith(PlayerBase next) => Of(LuaHelper.GetReachInField(next.memberId), NewInning);

    static int Of(AtBatInfo atBat) =>
        (int)Math.Round(Of(LuaHelper.GetReachAhead(atBat),
            Context.AtBat.AfterGameSituation is var now ? new(0, 0, now.outCount, now.baseSituation.Taken) : default));

    /// <param name="first">From where the first of these innings goes on.</param>
    static double Of(List<double> reachByInning, MatchMoment first) =>
        reachByInning.Select((reach, inning) => (inning == 0 ? first : NewInning) with { Reach = [reach, reach, reach] })
            .Sum(moment => Enumerable.Range(1, MostInAnInning).Sum(moment.ChanceOf));
}
