namespace Quorvin.Match.Game.NeoUi;

using Quorvin.Match.Data;
using Quorvin.Scene.MatchSetting;
using Position = Quorvin.Model.Position;

/// An order that can be chosen before this at-bat, and what it would bring.
public sealed class OrderOffer
{
    /// In percent. From here on a pitcher loses control.
    public const int Tired = 50;

    // In percent. From here on it is told what a card takes from the other aim.
    const int Felt = 3;

    // In percent, of this inning alone. For less nobody stops a match, or gives up a pitcher.
    const int WorthAChange = 5;

    // Nor for less than such a part of the runs that are still to come: of four, one is none.
    const int ClearPart = 3;

    /// In percent. Nobody stops a match for less.
    public const int Least = 3;

    // In percent.
    const int SafeSteal = 92;

    /// What nobody pays without a thought.
    public const int Dear = 3;

    readonly OrderOutlook? usual;
    readonly Lazy<OrderOutlook?> strong;
    readonly Lazy<int> runsSaved;
    readonly Lazy<double> lostWithPitcher;      // in percent of the chance to win

    readonly AtBatOutlook now;

    /// <param name="coming">Who comes in by a substitution. Without her the first choice.</param>
    public OrderOffer(Tactics order, AtBatOutlook now, PlayerBase? coming = null)
    {
        (Order, this.now) = (order, now);
        Coming = coming ?? (order.Substitution ? SubstitutionCandidates.ComingIn(order, now).FirstOrDefault() : null);
        usual = now.Of(order.In(tidal: false), Coming);
        strong = new(() => now.Of(order.In(tidal: true)));
        lostWithPitcher = new(() => SubstitutionCandidates.NextInField is { } next ? (RunsAhead.InFieldWith(next) - RunsAhead.InField) * now.WorthOfRun : 0);
        runsSaved = new(() => IsRelief && Coming != null ? RunsAhead.Now - RunsAhead.With(Order, Coming) : 0);
    }

    public Tactics Order { get; }

    /// Who comes in by a substitution.
    public PlayerBase? Coming { get; }

    /// Null where nobody can tell.
    public OrderOutlook? Brings => Order.Tidal ? strong.Value : usual;

    /// What it brings of what the score asks for, in percent. Null where no skipper would think of it.
    public int? Gain => IsRelief && !IsNeeded && !IsForTheRest || WastesPitcher ? null : Brings?.Main.Gain;

    /// The same of a big inning. Where its card doesn't tell of one, of what the score asks for.
    public int? BigGain => Gain == null ? null : Brings?.Big?.Gain ?? Gain;

    /// Of whichever it is better for.
    public int? Most => BigGain > Gain ? BigGain : Gain;

    // The runs that the next pitcher would allow cost more than a batter for this one wins.
    bool WastesPitcher => !now.NeedsHitter && Brings is { Main.Gain: > 0, Worth: var worth } && IsForPitcher && lostWithPitcher.Value > worth;

    /// Who asks for all orders sees it: any play, but no change that helps nobody, and another pitcher only for one who isn't fresh.
    public bool IsToBeSeen => Brings != null && (!Order.Substitution || OrderMenu.IsTimeForChanges && (IsRelief ? Gain : Brings.Main.Gain) > 0);

    /// The match stands still for it, or the pitcher is tired and somebody would do better: then she has the choice, however little it brings.
    public bool IsNeeded => IsRelief && Coming != null && !IsKept && (MatchStopSetting.IsAboutRelief || IsForTiredPitcher);

    /// The momentum that it brings is for the innings to come, too.
    public bool LiftsInnings => Order.MasterTactic?.groupId == TacticGroup.Huddle && !MatchCommon.IsDecidingInning(Context.AtBat.InningNumber);

    /// There is nothing else to choose.
    public bool IsAlone { get; set; }

    bool IsRelief => Order.Substitution && Order.ToPitcher();

    static bool IsKept => Context.GameData!.stopSetting.Pitchers.IsKept;

    /// Whoever is on the mound.
    public static bool IsPitcherTired => Context.LogicCore.GetPitcherStaminaRate() * 100 < Tired;

    bool IsForTiredPitcher => IsRelief && IsPitcherTired && IsWorthHerPlace;

    /// Better enough to give up the pitcher for her. In the first innings nobody does that for a little.
    public bool IsWorthHerPlace => OrderMenu.IsTimeForChanges ? IsBetterOnMound : IsClearlyBetterOnMound;

    /// In this inning or until the end, and in neither worse. Nobody comes back to the mound: a percent or two isn't worth that.
    public bool IsBetterOnMound => Coming != null && Brings is { Main.Gain: >= 0 and var gain } && (gain >= Least ? runsSaved.Value >= 0 : SavesRuns);

    /// Nobody would notice which of them pitches.
    public bool IsAlikeOnMound => Brings is { Main.Gain: > -Least and < Least } && runsSaved.Value == 0;

    /// The chance on her card says the same of her as the advice, which also knows of the runs until the end.
    public bool ShowsWorthOnMound => Brings is { Main.Gain: var gain } && (IsBetterOnMound ? gain >= Least : gain <= 0 || IsAlikeOnMound);

    /// Fewer until the end, as the numbers show it.
    public bool SavesRuns => runsSaved.Value > 0;

    /// Worth a stop of the match.
    public bool IsClearlyBetterOnMound => IsBetterOnMound && (SavesRuns && runsSaved.Value * ClearPart >= RunsAhead.Now || Brings!.Main.Gain >= WorthAChange);

    /// What speaks for another pitcher now. Empty where nobody would do better.
    public string ReasonOnMound => IsWorthHerPlace && Coming?.PlayerCharacter?.ProfileMaster is { lastName: var name }
        ? Localize.I.Format("MatchBenchRelieveBetter", name) : "";

    // A fresh pitcher only goes for who is better for all that is left, not just for the next run.
    bool IsForTheRest => !IsKept && OrderMenu.IsTimeForChanges && IsBetterOnMound;

    /// A change of players lies among the cards. Whoever would do only a little better can be found behind them.
    public bool IsChangeWorthACard => IsNeeded || OrderMenu.IsTimeForChanges && Gain >= (IsRelief ? WorthAChange : Least);

    /// By how much more its stronger form raises the chance on its card.
    public int? GainByTide => Order.CanTidal && usual != null && strong.Value is { } more ? more.Main.After - usual.Main.After : null;

    /// Clearly, so that it is worth its price.
    public bool IsBetterWithTide => GainByTide >= Least;

    /// And she can pay it.
    public bool CanRide => IsBetterWithTide && Order.EnoughTidalCost;

    /// Whoever comes in may get one of the others, too.
    public bool LeavesTactic => Order.Substitution && (!IsRelief || now.IsTurningPoint)
        && Array.Exists(Beside, card => card.Order is { Substitution: false, EnoughCost: true });

    /// All that the menu advises.
    public OrderOffer[] Beside { get; set; } = [];

    /// What has to be known besides its chances, in a word or two.
    public string Note => !Order.EnoughCost ? Localize.I.Format("MatchTacticsLacks", Order.Cost - Context.LogicCore.RemainCost)
        : Order.Tidal ? Localize.I.Format("MatchTacticsRides", GainByTide)
        : SavesRuns ? Localize.I.Get("MatchTacticsSavesRuns")
        : IsForPitcher ? Localize.I.Get("MatchTacticsPitcherOut")
        : WeakPlace is { } place ? Localize.I.Format("MatchTacticsWeakerAt", Localize.I.Get($"MatchFieldPlace{place.ToString().ToLowerInvariant()}"))
        : IsNoseScratch ? Localize.I.Get("MatchTacticsOnce")
        : IsBeforeOthers ? Localize.I.Get("MatchTacticsThenMore")
        : "";

    /// Where somebody would play in the next half who hardly knows that place.
    Position.Index? WeakPlace => Order.Substitution && !IsRelief && !Order.ToDefence() && Coming != null && Leaving != null && !Context.AtBat.IsLastHalf()
        && LuaHelper.GetNextFielders(Coming.memberId, Leaving.memberId).Find(fielder => fielder.IsNew) is { } fielder ? (Position.Index)fielder.Position : null;

    /// A steal is over before the batter's turn, and leaves enough energy for that. A walk hardly helps a runner on second.
    bool IsBeforeOthers => IsFor(TacticGroup.Steal) && Array.Exists(Beside, card => card != this && card.Order is { Substitution: false } other
        && !card.IsNoseScratch && !card.IsFor(TacticGroup.LongLook) && other.Cost + Order.Cost <= Context.LogicCore.RemainCost);

    /// Whoever comes bats or runs for the pitcher, who can't go on then.
    public bool IsForPitcher => Order.Substitution && !IsRelief && Leaving?.LuaModel?.isPitcher == true;

    /// Who can't come back after it. Null where the player has to choose her first.
    public PlayerBase? Leaving => SubstitutionCandidates.FirstToLeave(Order, Coming, SubstitutionCandidates.Leaving(Order, Context.LogicCore.CurrentInning()));

    /// What it is good for to order nothing, or why that is worth less than at the last question. Where energy that she saves would only be
    /// lost, it is their turn to show what they can do.
    public string Saving => IsAlone ? Localize.I.Get("MatchTacticsNone")
        : Loss ?? (EnergyAfter == 0 || Context.LogicCore.WastesEnergy || MatchCommon.IsDecidingInning(Context.AtBat.InningNumber)
            ? Localize.I.Get("MatchTacticsSavesNone") : Localize.I.Format("MatchTacticsSaves", EnergyAfter));

    /// Why to order nothing is worth less than at the last question. Null where it isn't.
    public string? Loss => now.Loss;

    /// The player reads the chance on it.
    public void NoteChance() => Context.GameData!.ShownChances.Note(now.Shown);

    int EnergyAfter => Context.LogicCore.RemainCost - Order.Cost;

    /// The chance on its card by which it is judged.
    public AimChance? Promise => Brings?.Promise;

    /// Why nobody advises it: what gets less likely with it, before all else what its chance is about. Null for the one that names its
    /// price itself. A second chance on the card would only be taken for the first.
    public string? Aside => Beside.Contains(this) ? null
        : IsIdle ? Localize.I.Get("MatchTacticsIdle")
        : IsFor(TacticGroup.Overpower) || Brings is not { Other.Gain: <= -Felt } brings ? null
        : brings.Main.Gain <= -Felt ? brings.Main.Aim.LossWords(isMain: true) : brings.Other.Aim.LossWords(isMain: false);

    /// It changes nothing at this moment, and nothing else says why.
    bool IsIdle => !Order.Substitution && !LiftsInnings && Worn == null && Brings is { Main.Gain: 0, Other.Gain: > -Felt and < Felt };

    /// Why it does harm at this moment. Null where it doesn't, or where its own words tell of that.
    public string? Drawback => !(Brings?.Main.Gain < 0) ? null
        : IsPitcherTired && (IsFor(TacticGroup.Overpower) || IsFor(TacticGroup.PitchToContact)) ? Localize.I.Get("MatchOrderHurtsTired")
        : IsFor(TacticGroup.Overpower) && BatterHitsFar ? Localize.I.Get("MatchOrderHurtsFastball")
        : $"MatchOrderHurts{Order.MasterTactic!.groupId}" is var key && Localize.I.HasKey(key) ? Localize.I.Get(key) : null;

    // As the ranks beside the cards show it.
    static bool BatterHitsFar =>
        Context.LogicCore.CurrentInning().atBatInfo.hitter is var batter && StatusRanks.Of((int)batter.Power) > StatusRanks.Of((int)batter.Meet);

    /// By how much the rivals have learnt to meet it, in percent. Null where hardly anybody would notice.
    public int? Worn => Order.TimesSeen > 0 && Brings != null && now.AsNew(Order) - Brings.Main.After is >= Felt and var worn ? worn : null;

    /// How often somebody who tries to steal like that is out, in percent. Null where that is hardly ever so, and for all other orders.
    public int? Fails => Order.MasterTactic?.groupId == TacticGroup.Steal && Brings?.Attempt is { Chance: < SafeSteal and var safe } ? 100 - safe : null;

    /// In the forms that are chosen now it costs more, and brings no more.
    public bool IsPassedBy(OrderOffer card) => !Order.Substitution && !card.Order.Substitution && Order.Cost > card.Order.Cost
        && Gain <= card.Gain && BigGain <= card.BigGain;

    public bool IsFor(int group) => Order.MasterTactic!.groupId == group;

    /// It costs nothing, but only once in a match do the rivals believe in it.
    public bool IsNoseScratch => IsFor(TacticGroup.ScratchNose);

    /// Works out beforehand what its card shows: for several at once that takes longer than a frame.
    public void Foresee() => _ = (SavesRuns, IsBetterWithTide);

    /// One that gains nothing by it, or can't pay it, stays as it is.
    public void Ride(bool tide) => Order.Tidal = tide && CanRide;
}
