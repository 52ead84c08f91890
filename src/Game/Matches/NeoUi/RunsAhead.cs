namespace Quorvin.Match.Game.NeoUi;

using Quorvin.Match.Data;
using Quorvin.Match.NeoLogic.LuaData;

/// The runs that a pitcher would still allow if she stayed to the end. The chances on the cards only know of this inning, and a fresh arm is for all that are left.
public static class RunsAhead
{
    const int MostInAnInning = 6;

    static int Of(AtBatInfo atBat)
    {
        var now = Context.AtBat.AfterGameSituation;
        MatchMoment begun = new(0, 0, now.outCount, now.baseSituation.Taken), other = new(0, 0, 0, 0);
        return (int)Math.Round(LuaHelper.GetReachAhead(atBat).Select((reach, inning) => (inning == 0 ? begun : other) with { Reach = [reach, reach, reach] })
            .Sum(moment => Enumerable.Range(1, MostInAnInning).Sum(moment.ChanceOf)));
    }

    public static int Now => Of(Context.LogicCore.CurrentInning().atBatInfo);

    /// With somebody from the bench.
    public static int With(Tactics relief, PlayerBase coming) => Of(LuaHelper.GetAtBatWith(relief.Id, coming.memberId));
}
