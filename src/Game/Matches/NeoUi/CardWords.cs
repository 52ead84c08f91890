namespace Quorvin.Match.Game.NeoUi;

using Quorvin.Match.Data;

/// Everything that the card of an order says in words: one line below its chance, a note at its foot, and a hint.
public sealed class CardWords(OrderOffer offer)
{
    Tactics Order => offer.Order;

    /// The most important of these comes first. Each of them is null if there is nothing to say.
    public string Line => RivalCall ?? Saving ?? Change ?? Trade ?? Fails ?? Worn ?? WeakSpot ?? Drawback ?? Momentum
        ?? Localize.I.Get($"MatchOrderBrief{(Order.IsSqueeze ? "Squeeze" : Order.IsForHome ? "Home" : Order.MasterTactic!.groupId)}");

    /// The card that gives no order has the chance as it stands. What the rivals have called may have halved it.
    string? RivalCall => Order.IsLeftToBench && !Sequence.Sequence.IsTutorial && Master.Tactic.Get(LuaHelper.GetRivalOrder()) is { title: var call }
        ? Localize.I.Format("MatchTacticsRivalCall", call) : null;

    /// Otherwise it names the energy it saves. If saving is useless now, it says that the team can show its skill.
    string? Saving => !Order.IsLeftToBench ? null
        : offer.IsAlone ? Localize.I.Get("MatchTacticsNone")
        : EnergyAfter == 0 || Context.LogicCore.WastesEnergy || MatchCommon.IsDecidingInning(Context.AtBat.InningNumber)
            ? Localize.I.Get("MatchTacticsSavesNone") : Localize.I.Format("MatchTacticsSaves", EnergyAfter);

    int EnergyAfter => Context.LogicCore.RemainCost - Order.Cost;

    /// The player who leaves is shown beside the cards if a batter or a pitcher is replaced.
    string? Change => offer.Coming?.PlayerCharacter?.ProfileMaster is not { lastName: var coming } ? null
        : LeavesOrder && (Order.ToHitter() || Order.ToPitcher()) ? Localize.I.Format("MatchOrderBriefChangeFirst", coming)
        : offer.Leaving?.PlayerCharacter?.ProfileMaster is { lastName: var leaving } ? Localize.I.Format("MatchOrderBriefChangeFor", leaving, coming)
        : Localize.I.Format("MatchOrderBriefChange", coming);

    /// After the substitution, the player can still give one of the other orders.
    bool LeavesOrder => Array.Exists(offer.Beside, card => card.Order is { Substitution: false, EnoughCost: true });

    /// For example "Big inning −4%".
    string? Trade => offer.Trade is { Aim: var aim, Gain: var gain }
        ? $"{Localize.I.Get(aim.ShortKey)} <color={(gain < 0 ? "danger.text" : "ink.text")}>{AimChance.Signed(aim.IsRisk ? -gain : gain)}%</color>" : null;

    /// How often the runner is out in a steal.
    string? Fails => offer.IsFor(TacticGroup.Steal) && offer.Brings?.Attempt is { Chance: var safe }
        ? Localize.I.Format("MatchOrderBriefFails", 100 - safe) : null;

    string? Worn => offer.IsWorn ? Localize.I.Get("MatchTacticsSeen") : null;

    /// A note takes the place of the mark that names it.
    string? WeakSpot => offer.IsForWeakSpot ? Localize.I.Get(Note == "" ? "MatchOrderBriefWeakSpot" : "MatchTacticsScouted") : null;

    /// Why the order does harm at this moment. Null if it doesn't, or if its own text explains it.
    string? Drawback => !(offer.Brings?.Main.Gain < 0) ? null
        : Context.LogicCore.IsPitcherTired && (offer.IsFor(TacticGroup.Overpower) || offer.IsFor(TacticGroup.PitchToContact))
            ? Localize.I.Get("MatchOrderHurtsTired")
        : offer.IsFor(TacticGroup.Overpower) && IsSlugger ? Localize.I.Get("MatchOrderHurtsFastball")
        : $"MatchOrderHurts{Order.MasterTactic!.groupId}" is var key && Localize.I.HasKey(key) ? Localize.I.Get(key) : null;

    string? Momentum => LiftsInnings && NeoTideMeterDisplay.IsKnown ? Localize.I.Get("MatchOrderBriefMomentum") : null;

    /// The momentum that it brings also helps in the next innings.
    bool LiftsInnings => offer.IsFor(TacticGroup.Huddle) && !MatchCommon.IsDecidingInning(Context.AtBat.InningNumber);

    /// Anything else that the player has to know and that the chances don't show. Empty if there is nothing.
    public string Note => offer.IsFor(TacticGroup.Overpower) ? Localize.I.Get("MatchTacticsTires")      // a price, so it is always there
        : !Order.EnoughCost ? Localize.I.Format("MatchTacticsLacks", -EnergyAfter)
        : Order.Tidal ? Localize.I.Format("MatchTacticsRides", offer.GainByTide)
        : offer.Relief is { SavesRuns: true } ? Localize.I.Get("MatchTacticsSavesRuns")
        : offer.IsForPitcher ? SubstitutionCandidates.NextInField is { } next && !Context.AtBat.IsLastHalf()
            ? Localize.I.Format("MatchTacticsPitcherNext", next.LastName) : Localize.I.Get("MatchTacticsPitcherOut")
        : WeakPlace is { } place ? Localize.I.Format("MatchTacticsWeakerAt", Localize.I.Get($"MatchFieldPlace{place.ToString().ToLowerInvariant()}"))
        : offer.IsNoseScratch ? Localize.I.Get("MatchTacticsOnce")
        : Trade != null ? Fails ?? Worn ?? ""      // had no room in the line
        : IsBeforeOthers ? Localize.I.Get("MatchTacticsThenMore")
        : "";

    /// Away from its card: how much energy the order would still need.
    public string Lack => Localize.I.Format("MatchFieldLacksEnergy", Order.MasterTactic!.title, -EnergyAfter);

    /// The position of a player who would have to play out of position in the next half. Null if there is none.
    Model.Position.Index? WeakPlace => (Order.ToHitter() || Order.ToAllRunner()) && !Context.AtBat.IsLastHalf()
        && offer is { Coming: { } coming, Leaving: { } leaving }
        && LuaHelper.GetNextFielders(coming.memberId, leaving.memberId).Find(fielder => fielder.IsNew) is { } fielder
        ? (Model.Position.Index)fielder.Position : null;

    /// A steal is over before the batter's turn, and leaves enough energy for another order. Waiting for a walk doesn't count,
    /// since it hardly helps a runner on second.
    bool IsBeforeOthers => offer.IsFor(TacticGroup.Steal) && Array.Exists(offer.Beside, card => card != offer && card.Order is { Substitution: false } other
        && !card.IsNoseScratch && !card.IsFor(TacticGroup.LongLook) && other.Cost <= EnergyAfter);

    /// What the order does, in one sentence.
    public string Effect => offer.Coming?.PlayerCharacter?.ProfileMaster is { } girl
        ? Localize.I.Format(offer.IsForPitcher ? "MatchTacticsComesForPitcher" : "MatchTacticsComes", girl.FullName, Order.EffectDescription)
        : Order.EffectDescription;

    /// The effect, the reasons for it, and all chances.
    public string Hint => string.Join("\n", Details());

    IEnumerable<string> Details()
    {
        yield return Effect.ReplaceLineEndings(" ");
        if (Order.IsWeakSpot) yield return Localize.I.Get("MatchTacticsScoutedHint");
        else if (Order.TimesSeen > 0) yield return Localize.I.Get("MatchTacticsSeenHint");
        if (Order.Reason != "" && offer.Gain > 0 && IsReasonSeen) yield return Localize.I.Get($"MatchOrderReason{Order.Reason}");
        if (offer.Brings is { } change)
        {
            yield return OrderOutlook.Change(change.Main.Aim.ChanceName, change.Main.Before, change.Main.After);
            if (change.Big is { } big) yield return OrderOutlook.Change(big.Aim.ChanceName, big.Before, big.After);
            if (change.Attempt is { } attempt) yield return $"{attempt.Name} {attempt.Chance}%";
        }
        if (Order.HasArt && Order.AvailableArtsCharacterIds.Select(Master.CharacterTacticArt.GetByCharacterId).FirstOrDefault() is { } art)
            yield return Localize.I.Format("MatchTacticsArtOf", art.title);
        if (Order is { Tidal: false, TidalGain: not 0 } && NeoTideMeterDisplay.IsKnown) yield return Localize.I.Format("MatchTacticsForce", Order.TidalGain);
    }

    /// The ranks beside the cards confirm the reason. Any other wouldn't be convincing.
    bool IsReasonSeen => Order.Reason switch
    {
        "Slugger" => IsSlugger,
        "ContactHitter" => Power < Contact,
        "Batter" => Power >= StatusRank.C || Contact >= StatusRank.C,
        "Power" => Power >= StatusRank.C,
        "Control" => Control >= StatusRank.C,
        "WildPitcher" => Control < StatusRank.C,
        _ => true,
    };

    static bool IsSlugger => Power > Contact;

    static StatusRank Power => StatusRanks.Of((int)Context.LogicCore.CurrentInning().atBatInfo.hitter.Power);
    static StatusRank Contact => StatusRanks.Of((int)Context.LogicCore.CurrentInning().atBatInfo.hitter.Meet);
    static StatusRank Control => StatusRanks.Of((int)Context.LogicCore.CurrentInning().atBatInfo.pitcher.Control);
}
