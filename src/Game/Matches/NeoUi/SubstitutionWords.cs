namespace Quorvin.Match.Game.NeoUi;

using Quorvin.Match.Data;
using Quorvin.Model;
using Quorvin.Scene.MatchSetting;
using Position = Quorvin.Model.Position;

/// The arguments for and against one change of players.
public sealed class SubstitutionWords
{
    // From this many runs on, the runs say more about a pitcher than a little tiredness.
    const int HitHard = 2;

    readonly Tactics order;
    readonly PlayerBase coming, leaving;
    readonly ReliefOutlook? relief;
    readonly OrderOutlook? brings;
    readonly PlayerBase? nextPitcher;       // in the next half, if the pitcher leaves for a hitter or runner

    public SubstitutionWords(Tactics order, PlayerBase coming, PlayerBase leaving)
    {
        (this.order, this.coming, this.leaving) = (order, coming, leaving);
        var now = new AtBatOutlook();
        if (order.ToPitcher()) relief = new(order, coming, now);
        brings = relief?.Brings ?? now.Of(order, coming, leaving);
        if (!order.ToPitcher() && leaving.Position == Position.Index.Pitcher && !Context.AtBat.IsLastHalf())
            nextPitcher = coming.LuaModel!.isPitcher ? coming : SubstitutionCandidates.NextInField;
    }

    /// The other player may also stay. Only a pitcher for whom somebody has batted has to leave.
    public bool MayStay => !order.ToPitcher() || leaving.LuaModel?.isPitcher == true;

    /// The change is recommended.
    public bool IsBetter => relief?.IsWorthIt ?? brings is { Main.Gain: >= OrderOffer.Least };

    /// The advice is to keep the current pitcher.
    public bool IsToStay => MayStay && relief is { IsBetter: false };

    /// The advice about a change of pitchers. It has to agree with <see cref="Effect"/>.
    public string Advice
    {
        get
        {
            string key = !MayStay ? "MatchTacticsNextPitcher"
                : IsToStay ? relief!.IsAlike ? "MatchTacticsAlike" : "MatchTacticsStay"
                : !TellsChance ? "MatchTacticsRelieveAhead"
                : Context.GameData!.stopSetting.Pitchers.IsRepeating ? "MatchTacticsRelieveNow" : "MatchTacticsRelieve";
            return Weakness + Localize.I.Format(key, leaving.LastName, coming.LastName);
        }
    }

    /// What is wrong with the current pitcher. Empty if nothing is.
    string Weakness => !MayStay ? ""
        : Math.Round(leaving.LuaModel!.LostSpeed) > 0 ? Localize.I.Format("MatchTacticsWorn", leaving.LastName)
        : leaving.LuaModel.runsAllowed is >= HitHard and var runs ? Localize.I.Format("MatchTacticsHitHard", leaving.LastName, runs)
        : "";

    /// The change's effect is described by the chance of this inning. But a new pitcher stays, so if that chance contradicts the
    /// advice, the expected runs until the end are shown instead.
    public bool TellsChance => brings != null && (relief == null || MayStay && relief.IsSeenInChance);

    /// How the chance of this inning changes, or something that matters more.
    public string Effect => TellsChance ? OrderOutlook.Change(brings!.Main.Aim.ChanceName, brings.Main.Before, brings.Main.After)
        : relief == null ? ""
        : MayStay ? Localize.I.Format("MatchTacticsRunsChange", RunsAhead.Now, RunsAhead.With(order, coming))
        : Localize.I.Format("MatchTacticsRunsAhead", RunsAhead.With(order, coming));

    /// What the change means for the positions in the field, or for the batting order.
    public string NextField => order.ToPitcher() ? WeakBat : order.ToDefence() ? FitInField : Context.AtBat.IsLastHalf() ? ""
        : nextPitcher is { LuaModel: { } then } next
            ? Localize.I.Format("MatchTacticsPitcherFollows", next.LastName, $"{then.BallSpeed:F0}", RankMark.Write($"{StatusRanks.Of((int)then.Control)}"))
        : NextFielders;

    /// A new pitcher also takes over a place in the batting order.
    string WeakBat
    {
        get
        {
            int waits = (leaving.LuaModel!.battingOrder - Context.LogicCore.Simulator!.PlayerTeam().order.next + MyOrder.StartingMemberOrderMax)
                % MyOrder.StartingMemberOrderMax;
            var batter = coming.LuaModel!;
            bool isWeak = StatusRanks.Of((int)Math.Max(batter.Meet, batter.Power)) < StatusRank.E;
            return isWeak && waits < MatchCommon.OutCountMax && !Context.AtBat.IsLastHalf()
                ? Localize.I.Format("MatchTacticsBatsWeakly", RankMark.Write($"{StatusRanks.Of((int)batter.Power)}")) : "";
        }
    }

    /// How well she knows the open position.
    string FitInField => Localize.I.Format("MatchTacticsFits", Localize.I.Get($"PositionIndex{leaving.Position}"),
        Localize.I.Get($"LineUpFit{(PositionSuitabilityEnum)(coming.PlayerCharacter?.FielderStatus?.suitability[leaving.Position] ?? 0)}"));

    /// A pinch hitter or runner may not know her new position. Then others change places, or she is replaced again.
    string NextFielders
    {
        get
        {
            var fielders = LuaHelper.GetNextFielders(coming.memberId, leaving.memberId);
            bool stays = fielders.Exists(fielder => fielder.Player.id == coming.memberId);
            var places = fielders.Select(fielder => Localize.I.Format(
                fielder.IsNew ? "MatchTacticsFieldNew" : stays ? "MatchTacticsFieldPlace" : "MatchTacticsFieldFollows",
                Localize.I.Get($"PositionIndex{(Position.Index)fielder.Position}"), new PlayerBase(fielder.Player, isOpponent: false).LastName));
            return string.Join("\n", stays ? places : places.Prepend(Localize.I.Get("MatchTacticsOneInning")));
        }
    }

    /// Players who leave can't come back. If it is the pitcher, she is compared with the next one, as in a change of pitchers.
    public string Farewell => nextPitcher != null ? Localize.I.Format("MatchTacticsRunsChange", RunsAhead.InField, RunsAhead.InFieldWith(nextPitcher))
        : Localize.I.Format(order.ToPitcher() && PitcherWatch.HasShutout ? "MatchTacticsLeavesShutout" : "MatchTacticsLeaves", leaving.LastName);
}
