namespace Quorvin.Match.Game.NeoUi;

using Quorvin.Match.Data;
using Quorvin.Scene.MatchSetting;
using Position = Quorvin.Model.Position;

/// An order that can be chosen before this at-bat, and its effect.
public sealed class OrderOffer
{
    /// In percent. Below this stamina, a pitcher loses control.
    public const int Tired = 50;

    // In percent, for this inning alone. A change of pitchers that brings less isn't worth a stop.
    const int WorthAChange = 5;

    // The part of the runs still expected that a new pitcher has to save. Unlike the chance of this inning, it hardly depends on
    // outs and runners, so the advice doesn't change with every batter. Once given, it only changes for a clear reason.
    const double BetterPart = 0.16, StillBetterPart = 0.08, ClearPart = 0.25;

    // In runs. Less than the first isn't mentioned on the card, and less than the second is lost when rounded.
    const double WorthSaving = 0.5, Visible = 0.1;

    /// In percent. The match doesn't stop for an order that brings less.
    public const int Least = 3;

    /// From this price on, an order is expensive.
    public const int Dear = 3;

    readonly OrderOutlook? usual;
    readonly Lazy<OrderOutlook?> strong;
    readonly Lazy<(double Saved, double Part)> runs;        // until the end of the match
    readonly Lazy<double> lostWithPitcher;      // in percent of the chance to win

    readonly AtBatOutlook now;

    /// <param name="coming">The player who comes in by a substitution. By default the best choice.</param>
    public OrderOffer(Tactics order, AtBatOutlook now, PlayerBase? coming = null)
    {
        (Order, this.now) = (order, now);
        Coming = coming ?? (order.Substitution ? SubstitutionCandidates.ComingIn(order, now).FirstOrDefault() : null);
        usual = now.Of(order.In(tidal: false), Coming);
        strong = new(() => now.Of(order.In(tidal: true)));
        lostWithPitcher = new(() => SubstitutionCandidates.NextInField is { } next ? (RunsAhead.InFieldWith(next) - RunsAhead.InField) * now.WorthOfRun : 0);
        runs = new(() => IsRelief && Coming != null && RunsAhead.Now is > 0 and var before && before - RunsAhead.With(Order, Coming) is var saved
            ? (saved, saved / before) : default);
    }

    public Tactics Order { get; }

    /// The player who comes in by a substitution.
    public PlayerBase? Coming { get; }

    /// The effect of the order; null if it can't be predicted.
    public OrderOutlook? Brings => Order.Tidal ? strong.Value : usual;

    /// By how much the order raises the main chance, in percent. Null if it makes no sense to give it.
    public int? Gain => IsRelief && !IsNeeded && !IsForTheRest || WastesPitcher ? null : Brings?.Main.Gain;

    /// The same for a big inning. If the card doesn't show one, the same as <see cref="Gain"/>.
    public int? BigGain => Gain == null ? null : Brings?.Big?.Gain ?? Gain;

    /// The larger of both.
    public int? Most => BigGain > Gain ? BigGain : Gain;

    // A pinch hitter for the pitcher costs more than she wins, because the next pitcher would allow more runs.
    bool WastesPitcher => !now.NeedsHitter && Brings is { Main.Gain: > 0, Worth: var worth } && IsForPitcher && lostWithPitcher.Value > worth;

    /// Whether the order is listed when the player asks for all of them: every play, but only changes that help, and no change of
    /// a fresh pitcher without a reason.
    public bool IsToBeSeen => Brings != null && (!Order.Substitution || OrderMenu.IsTimeForChanges && (IsRelief ? Gain : Brings.Main.Gain) > 0);

    /// The match has stopped for a change of pitchers, or the pitcher is tired and another would do better. The player then has
    /// the choice, even if the effect is small.
    public bool IsNeeded => IsRelief && Coming != null && !IsKept && (MatchStopSetting.IsAboutRelief || IsForTiredPitcher);

    /// The momentum that it brings also helps in the next innings.
    public bool LiftsInnings => Order.MasterTactic?.groupId == TacticGroup.Huddle && !MatchCommon.IsDecidingInning(Context.AtBat.InningNumber);

    /// There is no other card.
    public bool IsAlone { get; set; }

    bool IsRelief => Order.Substitution && Order.ToPitcher();

    static bool IsKept => Context.GameData!.stopSetting.Pitchers.IsKept;

    public static bool IsPitcherTired => Context.LogicCore.GetPitcherStaminaRate() * 100 < Tired;

    bool IsForTiredPitcher => IsRelief && IsPitcherTired && IsWorthHerPlace && Brings!.Main.Gain >= Least;

    /// The new pitcher is enough of an improvement. In the first innings the difference has to be larger.
    public bool IsWorthHerPlace => !PitcherWatch.MayFinishShutout && (OrderMenu.IsTimeForChanges ? IsBetterOnMound : IsClearlyBetterOnMound);

    /// She would clearly allow fewer runs until the end of the match, and isn't worse for this inning.
    public bool IsBetterOnMound => Brings is { Main.Gain: >= 0 } && runs.Value.Part >= LeastPart;

    static double LeastPart => Context.GameData!.stopSetting.Pitchers.IsToLeave switch { true => StillBetterPart, false => ClearPart, null => BetterPart };

    /// It makes no noticeable difference which of them pitches.
    public bool IsAlikeOnMound => Brings is { Main.Gain: > -Least and < Least } && Math.Abs(runs.Value.Part) < LeastPart;

    /// The chance on her card agrees with the advice, which also considers the runs until the end of the match.
    public bool ShowsWorthOnMound => Brings is { Main.Gain: var gain }
        && (IsBetterOnMound ? gain >= Least || runs.Value.Saved < Visible : gain <= 0 || IsAlikeOnMound);

    /// She would also help in the next innings.
    public bool SavesRuns => runs.Value.Saved >= WorthSaving;

    /// The change is worth a stop of the match.
    public bool IsClearlyBetterOnMound => IsBetterOnMound && (SavesRuns && runs.Value.Part >= ClearPart || Brings!.Main.Gain >= WorthAChange);

    /// The reason for a change of pitchers. Empty if nobody would do better.
    public string ReasonOnMound => IsWorthHerPlace && Coming?.PlayerCharacter?.ProfileMaster is { lastName: var name }
        ? Localize.I.Format("MatchBenchRelieveBetter", name) : "";

    // A pitcher who isn't tired is only replaced by one who is better until the end of the match.
    bool IsForTheRest => !IsKept && OrderMenu.IsTimeForChanges && IsWorthHerPlace;

    /// The change of players gets a card. Smaller improvements are listed among the other orders.
    public bool IsChangeWorthACard => IsNeeded || OrderMenu.IsTimeForChanges && Gain >= (IsRelief ? WorthAChange : Least);

    /// By how much the stronger form raises the chance on the card further.
    public int? GainByTide => Order.CanTidal && usual != null && strong.Value is { } more ? more.Main.After - usual.Main.After : null;

    /// The difference is large enough to be worth the price.
    public bool IsBetterWithTide => GainByTide >= Least;

    /// The stronger form is worth its price, and the player can pay for it.
    public bool CanRide => IsBetterWithTide && Order.EnoughTidalCost;

    /// After the substitution, the player can still give one of the other orders.
    public bool LeavesTactic => Order.Substitution && Array.Exists(Beside, card => card.Order is { Substitution: false, EnoughCost: true });

    /// All orders that the menu recommends.
    public OrderOffer[] Beside { get; set; } = [];

    /// A short note about anything that the chances don't show.
    public string Note => !Order.EnoughCost ? Localize.I.Format("MatchTacticsLacks", Order.Cost - Context.LogicCore.RemainCost)
        : Order.Tidal ? Localize.I.Format("MatchTacticsRides", GainByTide)
        : SavesRuns ? Localize.I.Get("MatchTacticsSavesRuns")
        : IsForPitcher ? SubstitutionCandidates.NextInField is { } next && !Context.AtBat.IsLastHalf()
            ? Localize.I.Format("MatchTacticsPitcherNext", next.LastName) : Localize.I.Get("MatchTacticsPitcherOut")
        : WeakPlace is { } place ? Localize.I.Format("MatchTacticsWeakerAt", Localize.I.Get($"MatchFieldPlace{place.ToString().ToLowerInvariant()}"))
        : IsNoseScratch ? Localize.I.Get("MatchTacticsOnce")
        : IsBeforeOthers && Trade == null ? Localize.I.Get("MatchTacticsThenMore")      // otherwise the risk is shown here
        : "";

    /// The position of a player who would have to play out of position in the next half. Null if there is none.
    Position.Index? WeakPlace => Order.Substitution && !IsRelief && !Order.ToDefence() && Coming != null && Leaving != null && !Context.AtBat.IsLastHalf()
        && LuaHelper.GetNextFielders(Coming.memberId, Leaving.memberId).Find(fielder => fielder.IsNew) is { } fielder ? (Position.Index)fielder.Position : null;

    /// A steal is over before the batter's turn, and leaves enough energy for another order. Waiting for a walk doesn't count,
    /// since it hardly helps a runner on second.
    bool IsBeforeOthers => IsFor(TacticGroup.Steal) && Array.Exists(Beside, card => card != this && card.Order is { Substitution: false } other
        && !card.IsNoseScratch && !card.IsFor(TacticGroup.LongLook) && other.Cost + Order.Cost <= Context.LogicCore.RemainCost);

    /// The new player bats or runs for the pitcher, who then has to leave.
    public bool IsForPitcher => Order.Substitution && !IsRelief && Leaving?.LuaModel?.isPitcher == true;

    /// The player who has to leave for good. Null if the user has to choose her first.
    public PlayerBase? Leaving => SubstitutionCandidates.FirstToLeave(Order, Coming, SubstitutionCandidates.Leaving(Order, Context.LogicCore.CurrentInning()));

    /// The text on the card that gives no order: the energy it saves. If saving is useless now, it says that the team can show its skill.
    public string Saving => IsAlone ? Localize.I.Get("MatchTacticsNone")
        : EnergyAfter == 0 || Context.LogicCore.WastesEnergy || MatchCommon.IsDecidingInning(Context.AtBat.InningNumber)
            ? Localize.I.Get("MatchTacticsSavesNone") : Localize.I.Format("MatchTacticsSaves", EnergyAfter);

    /// Called when the player reads the chance on the card.
    public void NoteChance() => Context.GameData!.ShownChances.Note(now.Shown);

    int EnergyAfter => Context.LogicCore.RemainCost - Order.Cost;

    /// The chance on the card by which the order will be judged.
    public AimChance? Promise => Brings?.Promise;

    /// The second chance, if the player has to weigh it against the main one, or if it is the only reason for a higher price.
    public AimChance? Trade => Brings?.Trade ?? (Brings?.Big is { Gain: >= Least } big
        && Array.Exists(Beside, card => card != this && card.Order.Cost <= Order.Cost && card.Gain >= Gain) ? big : null);

    /// Why the order isn't recommended, if it has no effect.
    public string? Aside => !Beside.Contains(this) && IsIdle
        ? Localize.I.Get(IsFor(TacticGroup.SwingForPower) && !BatterHitsFar ? "MatchTacticsIdlePower" : "MatchTacticsIdle") : null;

    /// The order has no effect at this moment, and no other note explains why.
    bool IsIdle => !Order.Substitution && !LiftsInnings && !IsWorn
        && Brings is { Main.Gain: 0, Other.Gain: > -OrderOutlook.WorthMentioning and < OrderOutlook.WorthMentioning };

    /// Why the order does harm at this moment. Null if it doesn't, or if its own text explains it.
    public string? Drawback => !(Brings?.Main.Gain < 0) ? null
        : IsPitcherTired && (IsFor(TacticGroup.Overpower) || IsFor(TacticGroup.PitchToContact)) ? Localize.I.Get("MatchOrderHurtsTired")
        : IsFor(TacticGroup.Overpower) && BatterHitsFar ? Localize.I.Get("MatchOrderHurtsFastball")
        : $"MatchOrderHurts{Order.MasterTactic!.groupId}" is var key && Localize.I.HasKey(key) ? Localize.I.Get(key) : null;

    // Uses the ranks that are shown beside the cards.
    static bool BatterHitsFar =>
        Context.LogicCore.CurrentInning().atBatInfo.hitter is var batter && StatusRanks.Of((int)batter.Power) > StatusRanks.Of((int)batter.Meet);

    /// The rivals have seen the order, so it is clearly weaker.
    public bool IsWorn => Order.TimesSeen > 0 && Brings != null && now.AsNew(Order) - Brings.Main.After >= OrderOutlook.WorthMentioning;

    /// How often the runner is out in such a steal, in percent. Null for all other orders.
    public int? Fails => Order.MasterTactic?.groupId == TacticGroup.Steal && Brings?.Attempt is { Chance: var safe } ? 100 - safe : null;

    /// Another card is cheaper and at least as good, in the forms that are chosen now.
    public bool IsPassedBy(OrderOffer card) => !Order.Substitution && !card.Order.Substitution && Order.Cost > card.Order.Cost
        && Gain <= card.Gain && BigGain <= card.BigGain;

    public bool IsFor(int group) => Order.MasterTactic!.groupId == group;

    /// It costs nothing, but the rivals only fall for it once in a match.
    public bool IsNoseScratch => IsFor(TacticGroup.ScratchNose);

    /// Calculates the values for its card in advance, because several at once take longer than a frame.
    public void Foresee() => _ = (SavesRuns, IsBetterWithTide);

    /// Switches to the stronger form, if that helps and the player can pay for it.
    public void Ride(bool tide) => Order.Tidal = tide && CanRide;
}
