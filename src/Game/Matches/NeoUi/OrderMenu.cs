namespace Quorvin.Match.Game.NeoUi;

using Quorvin.Match.Data;

/// The cards before an at-bat: the best orders for this moment, from cheap to expensive, so that the player only has to decide
/// how much the moment is worth. Changes of players come last.
public sealed class OrderMenu
{
    /// The number of cards side by side.
    public const int Row = 4;

    // More cards would be too much to compare.
    const int MostToCompare = Row - 1;

    // In percent. A more expensive card has to bring at least this much more.
    const int Step = 2;

    /// A fresh pitcher gets this many innings to settle down, and no players are changed.
    public const int FirstInnings = 3;

    public static bool IsTimeForChanges => Context.AtBat.InningNumber > FirstInnings;

    // In percent.
    const int Lost = 10, Hopeless = 20, Safe = 85;

    // From this price on, an order is expensive.
    const int Dear = 3;

    readonly AtBatOutlook now = new();

    /// <param name="orders">All orders that the rules allow.</param>
    public OrderMenu(IEnumerable<Tactics> orders)
    {
        var isOwn = orders.ToLookup(order => !order.IsLeftToBench);
        LetPlay = isOwn[false].Select(order => new OrderOffer(order, now)).FirstOrDefault();
        OrderOffer[] all = [.. isOwn[true].Where(order => !IsForNewcomer(order)).OrderBy(order => order.Substitution)
            .ThenBy(order => order.Cost).ThenBy(order => order.MasterTactic!.groupId).Select(order => new OrderOffer(order, now))];
        if (Sequence.Sequence.IsTutorial)
        {
            Offers = CardsOfLesson(all);
            return;
        }
        var cards = Cards(all);
        Offers = Array.FindAll(all, cards.Contains);
        Others = [.. all.Except(Offers).Where(offer => offer.IsToBeSeen).OrderBy(offer => offer.Order.Substitution)
            .ThenByDescending(offer => offer.Brings!.Main.Gain)];
        foreach (var offer in all) offer.Beside = Offers;
        LetPlay?.IsAlone = Offers.Length == 0;
    }

    /// The lesson has chosen the orders. Expensive ones that bring hardly more are left out, unless this is the last out and there is
    /// nothing to save for. Free ones are no reason to leave out others.
    OrderOffer[] CardsOfLesson(OrderOffer[] all)
    {
        all = Array.FindAll(all, offer => !offer.IsNoseScratch);
        if (Array.Exists(all, offer => offer.Order.EnoughCost && offer.Gain >= OrderOffer.Least))
            all = Array.FindAll(all, offer => offer.Gain >= OrderOffer.Least);
        return now.IsForTheLastOut ? all : Array.FindAll(all, offer => !Array.Exists(all,
            other => other.Order.Cost > 0 && offer.Order.Cost > other.Order.Cost && offer.Gain < other.Gain + LeastStep));
    }

    List<OrderOffer> Cards(OrderOffer[] all)
    {
        var plays = LadderOf(all.Where(offer => !offer.Order.Substitution)).ToLookup(offer => offer.Order.EnoughCost);
        OrderOffer[] change = [.. all.Where(offer => offer.Order.Substitution && offer.IsChangeWorthACard && !IsWorseThanPlay(offer, plays[true]))
            .OrderByDescending(offer => offer.Relief is { IsNeeded: true }).ThenByDescending(offer => offer.Gain).ThenBy(offer => offer.IsForPitcher).Take(1)];
        // An order that the opponent notes recommend stays as long as it helps, and one that the player has just learned until she has seen it.
        OrderOffer[] named = [.. all.Where(offer => (offer.Order.IsWeakSpot || offer.IsNew) && offer.Order.EnoughCost && Helps(offer))
            .Take(MostToCompare - change.Length)];
        List<OrderOffer> cards = [.. Strongest(plays[true].Except(named), MostToCompare - change.Length - named.Length), .. named, .. change];
        // A card that the player can't pay for shows what saving would have brought, so it has to bring more than all others for
        // one of the aims.
        if (cards.Count < MostToCompare && plays[false].MaxBy(offer => offer.Most) is { } dear
            && (!cards.Exists(card => card.Gain >= dear.Gain) || !cards.Exists(card => card.BigGain >= dear.BigGain))) cards.Add(dear);
        return cards;
    }

    /// The player at bat has at least as good a chance with one of these plays as the pinch hitter with one of them.
    bool IsWorseThanPlay(OrderOffer change, IEnumerable<OrderOffer> plays) => change.Order.ToHitter() && change.Coming is { } hitter && plays.Any()
        && now.BestWith(change.Order, hitter, plays.Select(play => play.Order)) < plays.Max(play => play.Brings!.Main.After) + OrderOffer.Least;

    /// By how much a more expensive card has to be better. In the last inning energy hardly matters, so a small difference is enough.
    int LeastStep => now.IsInLastInning ? 1 : Step;

    /// Keeps the orders that bring clearly more than all cheaper ones, either for the next run or for a big inning. Orders that
    /// make a win less likely are left out, such as a bunt when one run hardly counts.
    List<OrderOffer> LadderOf(IEnumerable<OrderOffer> plays)
    {
        List<OrderOffer> ladder = [];
        foreach (var offer in plays.Where(Helps).OrderBy(offer => offer.Order.Cost).ThenByDescending(offer => offer.Gain + offer.BigGain))
            if (!ladder.Exists(cheaper => offer.Gain < cheaper.Gain + LeastStep && offer.BigGain < cheaper.BigGain + LeastStep)) ladder.Add(offer);
        return ladder;
    }

    /// Always includes the best order for the next run and the best one for a big inning. With a runner on third, every fan expects
    /// the infield to come in, unless a change of players has already taken a place.
    static IEnumerable<OrderOffer> Strongest(IEnumerable<OrderOffer> ladder, int places)
    {
        var (safe, big) = (ladder.MaxBy(offer => offer.Gain), ladder.MaxBy(offer => offer.BigGain));
        return ladder.Reverse().OrderByDescending(offer => offer == safe || offer == big
            || places == MostToCompare && offer.IsFor(TacticGroup.InfieldIn)).Take(places);
    }

    /// An order that trades one aim for the other has to bring more than it costs, and no card makes a win less likely.
    static bool Helps(OrderOffer offer) => offer.Most >= Step && offer.Gain + offer.BigGain > 0 && offer.Brings!.Worth > 0;

    /// For all possible orders.
    public static OrderMenu ForAll() => new(LogicCore.GetValidTactics());

    /// For all possible orders except changes of players.
    public static OrderMenu ForPlay() => new(LogicCore.GetValidTactics().FindAll(order => !order.Substitution));

    /// Whether the order would replace a batter or pitcher who has only just come in.
    static bool IsForNewcomer(Tactics order) => order.Substitution && (order.ToHitter() && Context.AtBat.Batter.PlaceNow == Model.Position.Index.PinchHitter
        || order.ToPitcher() && Context.GameData!.OrderTally.Calls.Any(call => call.Reliever == Context.AtBat.Pitcher.memberId
            && call.OnMound is not { Outs: > 0 }));

    /// The card that gives no order.
    public OrderOffer? LetPlay { get; }

    /// The other cards.
    public OrderOffer[] Offers { get; }

    /// All other possible orders: plays by their effect, then changes of players that help. They aren't recommended, but the
    /// player may want to see what a bunt would do, for example.
    public OrderOffer[] Others { get; } = [];

    public IEnumerable<OrderOffer> Payable => Offers.Where(offer => offer.Order.EnoughCost);

    /// At least one order helps, and the player can pay for it.
    public bool HasChoice => Payable.Any();

    /// The player can choose between several orders, not just between one and none.
    public bool HasSeveral => Payable.Skip(1).Any();

    /// With the best order there is a real chance, and without it the at-bat may well go wrong.
    public bool IsUndecided => now.Main.Before + Most >= Hopeless && now.Main.Before < Safe;

    /// Nothing is at stake: even the best order hardly gives a chance, and this isn't the last half.
    public bool IsLost => !now.IsInLastHalf && now.Aims.All(aim => aim.Before + Most < Lost);

    /// The team will do well without an order.
    public bool IsSure => now.IsSure;

    /// The player can pay for an expensive order.
    public bool HasDear => Payable.Any(offer => offer.Order.Cost >= Dear);

    /// The player can pay for an order that clearly helps.
    public bool IsWorthAStop => Payable.Any(offer => offer.Most >= OrderOffer.Least);

    /// The same without free plays that only trade one chance for another.
    public bool HasHelp => Payable.Any(offer => offer.Most >= OrderOffer.Least
        && (offer.Order.Cost > 0 || offer.Order.Substitution || offer.Gain >= OrderOffer.Least));

    /// An order that would clearly help, but that the player can't pay for. Null if she can pay for another one.
    public OrderOffer? Lacking => HasHelp ? null : Array.Find(Offers, offer => !offer.Order.EnoughCost && offer.Most >= OrderOffer.Least);

    /// By how much the best affordable order raises its chance, in percent.
    public int Most => Payable.Max(offer => offer.Most) ?? 0;

    /// What the chances on the cards are about.
    public string Stake => HasNewStake ? now.Main.Aim.ChanceName : now.Main.Aim.MarkedChanceName;

    /// They were about something else at the last question in this half.
    public bool HasNewStake => now.HasNewAim;

    /// All other orders are visible, too.
    public bool ShowsOthers { get; set; }

    /// The most that the stronger form adds to the chance on a visible card. Null if the player can't use it on any.
    public int? GainByTide => (ShowsOthers ? Offers.Concat(Others) : Offers).Where(offer => offer.CanRide).Max(offer => offer.GainByTide);

    public bool IsRidden { get; private set; }

    /// Switches the orders to their stronger forms. All of them stay where they are, because the player may already be aiming
    /// at one.
    public void Ride(bool tide)
    {
        IsRidden = tide;
        foreach (var offer in Offers.Concat(Others)) offer.Ride(tide);
    }
}
