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

    public OrderMenu(IEnumerable<Tactics> orders)
    {
        OrderOffer[] all = [.. orders.Where(order => !IsForNewcomer(order)).OrderBy(order => order.Substitution).ThenBy(order => order.MasterTactic!.groupId).Select(order => new OrderOffer(order, now))];
        if (Sequence.Sequence.IsTutorialPartA)
        {
            Offers = all;
            return;
        }
        int least = now.IsInLastHalf ? 1 : Math.Clamp(all.Max(offer => offer.Gain) ?? 0, 1, Clear);
        var helpful = Array.FindAll(all, offer => offer.IsNeeded || offer.Gain >= (offer.IsForComeback ? 1 : least));
        List<OrderOffer> best = [];
        // What can be paid first, the worthiest before others, and none that is no question beside those.
        foreach (var offer in helpful.OrderByDescending(offer => offer.IsNeeded || offer.IsForComeback).ThenByDescending(offer => offer.Order.EnoughCost).ThenByDescending(offer => offer.Worth))
        {
            if (best.Exists(other => other.IsBetterThan(offer))) continue;
            best.RemoveAll(offer.IsBetterThan);
            if (best.Count < Row && (offer.Order.Substitution || CountPlays(best) < Weighed)) best.Add(offer);
        }
        // She chooses: the next one only needs some merit of its own.
        foreach (var offer in all.Where(offer => offer is { Gain: > 0, Order: { Substitution: false, EnoughCost: true } }).Except(best).OrderByDescending(offer => offer.Worth))
            if (CountPlays(best) < Choice && best.TrueForAll(offer.HasMeritBeside)) best.Add(offer);
        Offers = Array.FindAll(all, best.Contains);
    }

    static int CountPlays(IEnumerable<OrderOffer> offers) => offers.Count(offer => !offer.Order.Substitution);

    /// What can be ordered besides changes of players. Only these bring a question.
    public static OrderMenu ForPlay() => new(LogicCore.GetValidTactics().FindAll(order => order is { IsLeftToBench: false, Substitution: false }));

    /// The changes of players alone.
    public static OrderMenu ForBench() => new(LogicCore.GetValidTactics().FindAll(order => order is { IsLeftToBench: false, Substitution: true }));

    /// Who has just been sent to bat stays.
    static bool IsForNewcomer(Tactics order) => order.Substitution && order.ToHitter() && Context.AtBat.Batter.PlaceNow == Model.Position.Index.PinchHitter;

    public OrderOffer[] Offers { get; }

    public IEnumerable<OrderOffer> Payable => Offers.Where(offer => offer.Order.EnoughCost);

    /// Something would help, but she hasn't the energy for any of it.
    public bool IsBeyondMeans => Offers.Length > 0 && !Payable.Any();

    /// Those that help clearly.
    public IEnumerable<OrderOffer> Helpful => Payable.Where(offer => offer.IsNeeded || offer.Gain >= (now.IsInLastHalf && Context.AtBat.IsPlayerTurn ? Clear : Worth));

    /// Enough for a moment at which the match may turn. Late, less is enough.
    public bool HasHelp => Payable.Any(offer => offer.IsNeeded || offer.Gain >= (Context.AtBat.InningNumber < MatchCommon.LateInning ? Worth : Clear + 1));

    public bool HasGreatHelp => Payable.Any(offer => offer.IsNeeded || offer.Gain >= Great);

    /// One of them helps clearly in what the score asks for.
    public bool HelpsMain => Payable.Any(offer => offer.Brings?.Main.Gain >= Worth);

    /// What there is to weigh, the best first: the same again is no new question.
    public IEnumerable<int> Ranking => Payable.OrderByDescending(offer => offer.Brings?.Main.Gain).Select(offer => offer.Order.MasterTactic!.groupId);

    /// There is something to weigh.
    public bool HasChoice => CountPlays(Payable) >= Choice;

    /// Is worth a question, or a duel: one of them helps clearly, and isn't the only one.
    public bool IsQuestion => HasChoice && Helpful.Any();

    /// How likely the aim that the score asks for is without an order.
    public AimChance Now => now.Main;

    /// The most that momentum adds to the chance on one of them. Null where none is worth it.
    public int? GainByTide => Offers.Where(offer => offer.CanRide).Max(offer => offer.GainByTide);

    /// Why there is no choice, or how a match ends that nobody decides.
    public string Advice => Offers.Length == 1 ? Localize.I.Get(Context.AtBat.AfterGameSituation.NumOfBaseRunner > 0 ? "MatchAdviceOnly" : "MatchAdviceNobodyOn")
        : now.MayEndInDraw ? Localize.I.Get("MatchAdviceDraw") : "";

    public void Ride(bool tide) => Array.ForEach(Offers, offer => offer.Ride(tide));
}
