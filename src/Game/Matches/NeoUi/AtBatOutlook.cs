namespace Quorvin.Match.Game.NeoUi;

using Quorvin.Match.AtBatDrama;
using Quorvin.Match.Data;
using Quorvin.Match.Data.Constants;
using Quorvin.Match.NeoLogic.LuaData;

/// Predicts the next at-bat, as it stands and with each order. Make a new one after an order or a change of players.
public sealed class AtBatOutlook
{
    // In percent.
    const int Calm = 75, Sure = 85;

    readonly Tactics[] given = [.. Context.LogicCore.CurrentTacticDic.Values];
    readonly bool bats = Context.AtBat.IsPlayerTurn;
    readonly MatchMoment now;
    readonly Prospect without;
    readonly (Aim Aim, int Before)[] aims;
    readonly Lazy<double> chanceToWin;

    public AtBatOutlook()
    {
        now = Context.AtBat.Moment() with { Reach = LuaHelper.GetReach(Context.LogicCore.CurrentInning().atBatInfo) };
        without = new(now, given);
        chanceToWin = new(() => ChanceToWin(without));
        bool isScoreless = Context.AtBat.AfterGameSituation is { playerScore: 0, rivalScore: 0 };
        bool wasForTwo = ShownBefore is { Runs: > 1 } last && (last.Moment.Half, last.Moment.Lead) == (now.Half, now.Lead);
        aims = [.. Aim.In(now, bats, hasScored: Context.LogicCore.CurrentInning().inningScore > 0, wasForTwo)
            .Select(aim => (aim with { IsFirst = isScoreless }, Percent(without, aim)))];
    }

    /// The rival is at bat, and most likely won't score.
    public bool IsCalm => !bats && Main.Before >= Calm;

    /// The at-bat will almost certainly go well without an order, so the match needn't stop unless it may turn or end here.
    public bool IsSure => Aims.All(aim => aim.Before >= Sure) && !now.MayEnd && now is not { IsLate: true, IsTurningPoint: true };

    public bool IsInLastHalf => now.IsInLastHalf;
    public bool IsInLastInning => now.IsInLastInning;

    /// The next out ends the match, so the next batter may not get her turn.
    public bool IsForTheLastOut => now is { IsInLastHalf: true, Outs: MatchCommon.OutCountMax - 1 };

    /// The aim that matters most at this score.
    public AimChance Main => Aims.First();

    /// The chance as the player reads it.
    public ShownChance Shown => new(now, Context.AtBat.Batter.memberId, Main.Aim.Hope, Main.Aim.Runs);

    /// The chance is about something else than at the last question in this half, so the numbers can't be compared.
    public bool HasNewAim => ShownBefore is { } last && last.Moment.Half == now.Half && last.Hope != Main.Aim.Hope;

    static ShownChance? ShownBefore => Context.GameData!.ShownChances.Before(Context.AtBat.Batter.memberId);

    /// The chances without an order.
    public IEnumerable<AimChance> Aims => aims.Select(aim => new AimChance(aim.Aim, aim.Before, aim.Before));

    static ProbabilityType Types => LuaHelper.Constant.Grid.probabilityType;

    /// <param name="coming">The player who would come in with the order.</param>
    /// <param name="leaving">The player whom she replaces, if that is settled.</param>
    /// <returns>Null if the effect can't be predicted.</returns>
    public OrderOutlook? Of(Tactics order, PlayerBase? coming = null, PlayerBase? leaving = null)
    {
        if (order.Substitution && coming == null) return null;
        var with = new Prospect(now, [.. given, order], coming, leaving);
        return new([.. aims.Select(aim => new AimChance(aim.Aim, aim.Before, Percent(with, aim.Aim)))],
            Percent(with.Reach) - Percent(without.Reach), (ChanceToWin(with) - chanceToWin.Value) * 100, AttemptAt(order, with));
    }

    /// The main chance after a change of players, with the best of these plays, in percent.
    public int BestWith(Tactics change, PlayerBase coming, IEnumerable<Tactics> plays) =>
        plays.Max(play => Percent(new Prospect(now, [.. given, play, change], coming), aims[0].Aim));

    /// The main chance with this order if the rivals had never seen it, in percent.
    public int AsNew(Tactics order) => Percent(new Prospect(now, [.. given, order], isNew: true), aims[0].Aim);

    double ChanceToWin(Prospect prospect) => prospect.Of(moment => bats ? moment.Chance : 1 - moment.Chance);

    int Percent(Prospect prospect, Aim aim) => Percent(prospect.Of(moment => ChanceIn(moment, aim)), aim);

    double ChanceIn(MatchMoment moment, Aim aim) => aim.IsReach ? moment.Outs == now.Outs ? 1 : 0 : moment.ChanceOf(aim.Runs - moment.Lead + now.Lead);

    static int Percent(double chance, Aim aim) => Percent(aim.IsKeptAway ? 1 - chance : chance);

    static int Percent(double share) => (int)MathF.Round(100 * (float)share);

    static (string Name, int Chance)? AttemptAt(Tactics order, Prospect with) =>
        order.IsAttempt && GridTypeLibrary.I?.Get(order.Grid) is { } type && with.ChanceFor(order.Grid) is { } chance
            ? (Localize.I.Get(type.key), Percent(chance)) : null;

    /// This at-bat with a set of orders.
    sealed class Prospect
    {
        readonly MatchMoment now;
        readonly Tactics[] orders;
        readonly AtBatInfo atBat = Context.LogicCore.CurrentInning().atBatInfo;
        readonly bool rivalBunts = !Context.AtBat.IsPlayerTurn && Context.LogicCore.Simulator!.OffenceTeam().Bunts;
        readonly ProbabilityEffect? effect;

        /// Orders about a runner take effect before the others, and are still active when the player is asked again.
        readonly bool isStealOn = Context.AtBat.IsPlayerTurn && Context.LogicCore.Simulator!.PlayerTeam().Steals,
            isThrowOn = !Context.AtBat.IsPlayerTurn && Context.LogicCore.Simulator!.PlayerTeam().PicksOff;
        readonly List<float> whole;
        readonly Lazy<List<float>> stolen, pickedOff, afterWalk;
        readonly Lazy<List<double>> reachAfterWalk;

        public Prospect(MatchMoment now, Tactics[] orders, PlayerBase? coming = null, PlayerBase? leaving = null, bool isNew = false)
        {
            (this.now, this.orders) = (now, orders);
            if (coming != null) atBat = LuaHelper.GetAtBatWith(orders[^1].Id, coming.memberId, leaving?.memberId);
            foreach (var order in orders) effect = LuaHelper.GetInstantTacticEffect(order.Id, order.Tidal, atBat, effect, isNew && order == orders[^1]);
            // the next batters will face the new pitcher, or bat without the skills that the replaced batter lent them
            if (coming != null && (orders[^1].ToPitcher() || orders[^1].ToHitter())) this.now = now with { Reach = LuaHelper.GetReach(atBat) };
            whole = Chances(Types.Whole);
            stolen = new(() => LuaHelper.GetChancesOnceRunnerHasGone(atBat, effect, isSafe: true));
            pickedOff = new(() => LuaHelper.GetChancesOnceRunnerHasGone(atBat, effect, isSafe: false));
            afterWalk = new(() => LuaHelper.GetChancesAfterWalk(atBat));
            reachAfterWalk = new(() => LuaHelper.GetReach(atBat, places: 2));
        }

        /// <param name="worth">The value of the situation after the at-bat.</param>
        public double Of(Func<MatchMoment, double> worth)
        {
            if (now.HasFirst && (isThrowOn || Has(Types.PickOffSuccess))) return Either(Chances(Types.PickOffSuccess)[0], now.PickedOff, now);
            if (now.CanSteal && Context.AtBat.IsPlayerTurn && (isStealOn || Has(Types.StealSuccess)))
                return Either(Chances(Types.StealSuccess)[0], now.Stolen, now.PickedOff);
            return AtBat(now);

            double Either(double chance, MatchMoment one, MatchMoment other) => chance * AtBat(one) + (1 - chance) * AtBat(other);

            // The batter's turn, after the runner's play.
            double AtBat(MatchMoment moment)
            {
                if (moment.IsHalfOver) return worth(moment);
                var shares = moment == now ? whole : moment == now.Stolen ? stolen.Value : pickedOff.Value;
                return orders.Any(order => order.MasterTactic?.groupId == TacticGroup.IntentionalWalk)
                    ? (moment.Walk with { Reach = reachAfterWalk.Value }).Expect(afterWalk.Value, worth)
                    : moment.CanBunt && (rivalBunts || orders.Any(order => order.SacrificeBuntSuccessGrid())) ? moment.ExpectBunt(shares[^1], worth)
                    : moment.Expect(shares, worth);
            }
        }

        /// The chance of a hit or a walk.
        public float Reach => whole[0] + whole[3];

        bool Has(int grid) => orders.Any(order => order.Grid == grid);

        /// "Whole" contains everything except the chances of runners, and takes longer to calculate.
        public float? ChanceFor(int type) => type == Types.SacrificeBuntSuccess ? whole[^1] : Chances(type) is [var chance, ..] ? chance : null;

        List<float> Chances(int type) => LuaHelper.CreateProbabilitiesForGrid(type, atBat, effect, null, null) ?? [];
    }
}
