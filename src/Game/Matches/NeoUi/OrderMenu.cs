namespace Quorvin.Match.Game.NeoUi;

using Quorvin.Match.Data;

/// The orders that get a card before this at-bat: those that help one of its aims, and leave a question beside the others.
/// Each has its place through the match, so that the hand finds it; changes of players come last.
public sealed class OrderMenu
{
    /// So many cards lie side by side.
    public const int Row = 6;

    // More than that nobody weighs against each other. Changes of players come beside them.
    const int Weighed = 3;

    // In percent. Where nothing helps so much, and where nothing can be saved any more, the little counts.
    const int Clear = 2;

    /// In percent. So much is worth a question.
    public const int Worth = 4;

    // In percent. A change of players for it is worth a question of its own.
    const int Great = 5;

    // So many leave a choice.
    const int Choice = 2;

    readonly AtBatOutlook now = new();
    readonly Lazy<bool> hasOther;

    public OrderMenu(IEnumerable<Tactics> orders)
    {
        OrderOffer[] all = [.. orders.Where(order => !IsForNewcomer(order)).OrderBy(order => order.Substitution).ThenBy(order => order.MasterTactic!.groupId).Select(order => new OrderOffer(order, now))];
        hasOther = new(() => !IsFirstLesson && Array.Exists(Offers!, offer => offer.Divides(null) || Array.Exists(Offers!, offer.Divides)));
        if (Sequence.Sequence.IsTutorialPartA)
        {
            Offers = all;
            return;
        }
        int least = now.IsInLastHalf ? 1 : Math.Clamp(all.Max(offer => offer.Gain) ?? 0, 1, Clear);
        var helpful = Array.FindAll(all, offer => offer.IsNeeded || offer.Gain >= (offer.IsForComeback ? 1 : least));
        List<OrderOffer> best = [];
        // The worthiest first, and none that is no question beside those.
        foreach (var offer in helpful.OrderByDescending(offer => offer.IsNeeded || offer.IsForComeback).ThenByDescending(offer => offer.Worth))
        {
            if (best.Exists(other => other.IsBetterThan(offer))) continue;
            best.RemoveAll(offer.IsBetterThan);
            if (best.Count < Row && (offer.Order.Substitution || CountPlays(best) < Weighed)) best.Add(offer);
        }
        // She chooses: the next one only needs some merit of its own.
        foreach (var offer in all.Where(offer => offer is { Gain: > 0, Order.Substitution: false }).Except(best).OrderByDescending(offer => offer.Worth))
            if (CountPlays(best) < Choice && best.TrueForAll(offer.HasMeritBeside)) best.Add(offer);
        Offers = Array.FindAll(all, best.Contains);
    }

    /// She has never seen a card: one figure is enough.
    static bool IsFirstLesson => Sequence.Sequence.IsTutorialPartA && Context.LogicCore.CalledOrders.Count == 0;

    static int CountPlays(IEnumerable<OrderOffer> offers) => offers.Count(offer => !offer.Order.Substitution);

    /// What can be ordered besides changes of players. Only these bring a question.
    public static OrderMenu ForPlay() => new(LogicCore.GetValidTactics().FindAll(order => order is { IsLeftToBench: false, Substitution: false }));

    /// The changes of players alone.
    public static OrderMenu ForBench() => new(LogicCore.GetValidTactics().FindAll(order => order is { IsLeftToBench: false, Substitution: true }));

    /// Who has just been sent to bat stays.
    static bool IsForNewcomer(Tactics order) => order.Substitution && order.ToHitter() && Context.AtBat.Batter.PlaceNow == Model.Position.Index.PinchHitter;

    public OrderOffer[] Offers { get; }

    /// Those that help clearly.
    public IEnumerable<OrderOffer> Helpful => Offers.Where(offer => offer.IsNeeded || offer.Gain >= (now.IsInLastHalf && Context.AtBat.IsPlayerTurn ? Clear : Worth));

    /// Enough for a moment at which the match may turn. Late, less is enough.
    public bool HasHelp => Array.Exists(Offers, offer => offer.IsNeeded || offer.Gain >= (Context.AtBat.InningNumber < MatchCommon.LateInning ? Worth : Clear + 1));

    public bool HasGreatHelp => Array.Exists(Offers, offer => offer.IsNeeded || offer.Gain >= Great);

    /// One of them helps clearly in what the score asks for.
    public bool HelpsMain => Array.Exists(Offers, offer => offer.Brings?.Main.Gain >= Worth);

    /// What there is to weigh, the best first: the same again is no new question.
    public IEnumerable<int> Ranking => Offers.OrderByDescending(offer => offer.Brings?.Main.Gain).Select(offer => offer.Order.MasterTactic!.groupId);

    /// There is something to weigh, and energy to weigh it with.
    public bool HasChoice => CountPlays(Offers) >= Choice && Context.LogicCore.RemainCost > 0;

    /// Is worth a question, or a duel: one of them helps clearly, and isn't the only one.
    public bool IsQuestion => HasChoice && Helpful.Any();

    /// How likely the aim that the score asks for is without an order.
    public IEnumerable<AimChance> Now => Telling(now.Aims);

    /// What speaks for an order: what it does for that aim. All cards tell the other one, too, if one of them would seem pointless without.
    public IEnumerable<AimChance> Telling(OrderOffer offer) => Telling(offer.Brings?.Aims ?? []);

    IEnumerable<AimChance> Telling(IEnumerable<AimChance> aims) => aims.OrderByDescending(aim => aim.Aim.IsMain).Take(hasOther.Value ? 2 : 1);

    /// Where the stronger form of one of them would gain most. Null where none is worth it.
    public AimChance? GainByTide => Offers.Where(offer => offer.CanRide).Select(offer => offer.GainByTide).MaxBy(chance => chance?.Gain);

    /// Why there is no choice, or how a match ends that nobody decides. Once a match, that an order takes more than usual, or less.
    public string Advice => IsFirstAllIn ? Localize.I.Get("MatchAdviceAllIn")
        : IsFirstShort ? Localize.I.Get("MatchAdviceShort")
        : Offers.Length == 1 ? Localize.I.Get(Context.AtBat.AfterGameSituation.NumOfBaseRunner > 0 ? "MatchAdviceOnly" : "MatchAdviceNobodyOn")
        : now.MayEndInDraw ? Localize.I.Get("MatchAdviceDraw") : "";

    /// The orders have just begun to take all that is left.
    public bool IsFirstAllIn => Array.Exists(Offers, offer => offer.Order.IsAllIn)
        && (Context.GameData!.AllInStep ??= Context.LogicCore.Simulator!.processCount) == Context.LogicCore.Simulator!.processCount;

    bool IsFirstShort => Array.Exists(Offers, offer => offer.Order.IsShort)
        && (Context.GameData!.ShortStep ??= Context.LogicCore.Simulator!.processCount) == Context.LogicCore.Simulator!.processCount;

    public void Ride(bool tide) => Array.ForEach(Offers, offer => offer.Ride(tide));
}
