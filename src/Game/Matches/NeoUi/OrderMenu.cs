namespace Quorvin.Match.Game.NeoUi;

using Quorvin.Match.Data;

/// The cards before this at-bat: the best orders for this moment, from cheap to dear. So the question is how much it is worth.
/// Changes of players come last.
public sealed class OrderMenu
{
    /// So many cards lie side by side.
    public const int Row = 4;

    // More than that nobody weighs against letting them play.
    const int Weighed = Row - 1;

    // In percent. So much more a dearer card brings.
    const int Step = 2;

    /// So long a fresh pitcher may settle down, and nobody is changed.
    public const int FirstInnings = 3;

    public static bool IsTimeForChanges => Context.AtBat.InningNumber > FirstInnings;

    // In percent. With less than that nobody counts on it.
    const int Hopeless = 20, Safe = 85;

    readonly AtBatOutlook now = new();
    readonly OrderOffer[] usual, usualOthers = [];      // without momentum
    readonly Lazy<int?> gainByTide;
    readonly OrderOffer? makeshift;     // lies there for want of energy; nobody stops a match for it

    /// <param name="orders">All that the rules allow.</param>
    public OrderMenu(IEnumerable<Tactics> orders)
    {
        gainByTide = new(MostByTide);
        var isOwn = orders.ToLookup(order => !order.IsLeftToBench);
        LetPlay = isOwn[false].Select(order => new OrderOffer(order, now)).FirstOrDefault();
        OrderOffer[] all = [.. isOwn[true].Where(order => !IsForNewcomer(order)).OrderBy(order => order.Substitution)
            .ThenBy(order => order.Cost).ThenBy(order => order.MasterTactic!.groupId).Select(order => new OrderOffer(order, now))];
        if (Sequence.Sequence.IsTutorial)
        {
            all = Array.FindAll(all, offer => !offer.IsNoseScratch);
            if (Array.Exists(all, offer => offer.Order.EnoughCost && offer.Gain >= OrderOffer.Least))
                all = Array.FindAll(all, offer => offer.Gain >= OrderOffer.Least);
            // As the lesson has chosen them, but nobody pays more for hardly more while there is something to save for.
            Offers = usual = Array.FindAll(all,
                offer => now.IsForTheLastOut || !Array.Exists(all, other => offer.Order.Cost > other.Order.Cost && offer.Gain < other.Gain + Step));
            return;
        }
        var plays = LadderOf(all.Where(offer => !offer.Order.Substitution && !offer.IsNoseScratch)).ToLookup(offer => offer.Order.EnoughCost);
        var change = all.Where(offer => offer.Order.Substitution && offer.IsChangeWorthACard)
            .OrderByDescending(offer => offer.IsNeeded).ThenByDescending(offer => offer.Gain).ThenBy(offer => offer.IsForPitcher).Take(1).ToArray();
        // What the opponent notes name stays there as long as it helps.
        OrderOffer[] named = Array.FindAll(all, offer => offer.Order is { IsWeakSpot: true, EnoughCost: true } && Helps(offer));
        List<OrderOffer> cards = [.. Strongest(plays[true].Except(named), Weighed - change.Length - named.Length), .. named, .. change];
        // It works only once, so it is kept for the moment in which there is little else.
        var noseScratch = cards.Count < 2 ? Array.Find(all, offer => offer.IsNoseScratch && offer.Gain >= Step) : null;
        if (noseScratch != null && (now.IsForTheLastOut || now.IsTurningPoint) && !cards.Exists(card => card.IsPassedBy(noseScratch)))
            cards.Add(noseScratch);
        // What she can't pay shows what saving would have brought, but never without what she can.
        if (cards.Count < Weighed && plays[false].MaxBy(offer => offer.Most) is { } dear && !cards.Exists(dear.IsPassedBy))
        {
            cards.Add(dear);
            if (noseScratch != null && !cards.Contains(noseScratch)) cards.Add(makeshift = noseScratch);
        }
        Offers = usual = Array.FindAll(all, cards.Contains);
        Others = usualOthers = [.. all.Except(Offers).Where(offer => offer.IsToBeSeen).OrderBy(offer => offer.Order.Substitution)
            .ThenByDescending(offer => offer.Brings!.Main.Gain)];
        foreach (var offer in all) offer.Beside = Offers;
        LetPlay?.IsAlone = Offers.Length == 0;
    }

    /// Each brings clearly more than any that costs no more, for the next run or for a big inning, and the first than to order nothing; in the
    /// last inning, with energy for all of them, the strongest only has to be the strongest. None makes a win less likely, as a bunt may
    /// where one run hardly counts: the highest chance has to be a good one.
    List<OrderOffer> LadderOf(IEnumerable<OrderOffer> plays)
    {
        List<OrderOffer> ladder = [];
        int step = now.IsInLastInning ? 1 : Step;
        foreach (var offer in plays.Where(Helps).OrderBy(offer => offer.Order.Cost).ThenByDescending(offer => offer.Gain + offer.BigGain))
            if (!ladder.Exists(cheaper => offer.Gain < cheaper.Gain + step && offer.BigGain < cheaper.BigGain + step)) ladder.Add(offer);
        return ladder;
    }

    /// The best for the next run and the best for a big inning always stay.
    static IEnumerable<OrderOffer> Strongest(IEnumerable<OrderOffer> ladder, int places)
    {
        var (safe, big) = (ladder.MaxBy(offer => offer.Gain), ladder.MaxBy(offer => offer.BigGain));
        return ladder.Reverse().OrderByDescending(offer => offer == safe || offer == big).Take(places);
    }

    static bool Helps(OrderOffer offer) => offer.Most >= Step && offer.Brings!.Worth > 0;

    /// All that can be ordered, as the cards show it.
    public static OrderMenu ForAll() => new(LogicCore.GetValidTactics());

    /// What can be ordered besides changes of players.
    public static OrderMenu ForPlay() => new(LogicCore.GetValidTactics().FindAll(order => !order.Substitution));

    /// Who has just been sent to bat or to the mound stays.
    static bool IsForNewcomer(Tactics order) => order.Substitution && (order.ToHitter() && Context.AtBat.Batter.PlaceNow == Model.Position.Index.PinchHitter
        || order.ToPitcher() && Context.GameData!.OrderTally.Calls.Any(call => call.Reliever == Context.AtBat.Pitcher.memberId
            && call.OnMound is not { Outs: > 0 }));

    /// To order nothing.
    public OrderOffer? LetPlay { get; }

    /// What there is besides.
    public OrderOffer[] Offers { get; private set; }

    /// All else that can be ordered, by what it brings, and changes of players that help last. Nobody advises it, but who asks for a bunt
    /// sees what it would do.
    public OrderOffer[] Others { get; private set; } = [];

    public IEnumerable<OrderOffer> Payable => Offers.Where(offer => offer.Order.EnoughCost && offer != makeshift);

    /// Something would help, and she can pay it.
    public bool HasChoice => Payable.Any();

    /// She can weigh cards against each other, and not only one against none.
    public bool HasSeveral => Payable.Skip(1).Any();

    /// With the best of them there is a real chance, and without any it may well go wrong.
    public bool IsUndecided => !IsHopeless && now.Main.Before < Safe;

    public bool IsHopeless => now.Main.Before + Most < Hopeless;

    /// To let them play is as good as any card.
    public bool IsSure => now.IsSure;

    /// Much of her energy can go into one of them.
    public bool HasDear => Payable.Any(offer => offer.Order.Cost >= OrderOffer.Dear);

    /// She can pay something that clearly helps.
    public bool IsWorthAStop => Payable.Any(offer => offer.Most >= OrderOffer.Least);

    /// What would be worth a stop, if she had the energy for it. Null where something else is.
    public OrderOffer? Lacking => IsWorthAStop ? null : Array.Find(Offers, offer => !offer.Order.EnoughCost && offer.Most >= OrderOffer.Least);

    /// What the best of them brings of what the score asks for, in percent.
    public int Most => Payable.Max(offer => offer.Most) ?? 0;

    /// What the chances are about.
    public string Stake => now.Main.Aim.MarkedChanceName;

    /// The most that momentum adds to the chance on a card. Null where it is worth its price on none.
    public int? GainByTide => gainByTide.Value;

    int? MostByTide()
    {
        bool isRidden = IsRidden;
        Ride(true);
        int? most = Offers.Where(offer => offer.Order.Tidal).Max(offer => offer.GainByTide);
        Ride(isRidden);
        return most;
    }

    /// The least energy with which it would be worth it. Null where it never is.
    public int? PriceToRide => usual.Concat(usualOthers).Where(offer => offer.IsBetterWithTide).Min(offer => (int?)offer.Order.TidalCost);

    public bool IsRidden { get; private set; }

    /// Momentum helps some orders more than others. Where one of the others then brings more than all cards, it comes forward; where a
    /// cheaper card does, the dearer goes without.
    public void Ride(bool tide)
    {
        IsRidden = tide;
        foreach (var offer in usual.Concat(usualOthers)) offer.Ride(tide);
        (Offers, Others) = (usual, usualOthers);
        if (!tide) return;
        if (usualOthers.Where(offer => offer.Order.Tidal && Helps(offer)).MaxBy(offer => offer.Gain) is { } best
            && !Payable.Any(card => !card.Order.Substitution && card.Gain > best.Gain - Step)) BringForward(best);
        foreach (var offer in Array.FindAll(Offers, offer => offer.Order.Tidal && Array.Exists(Offers, offer.IsPassedBy))) offer.Ride(false);
    }

    /// Where there is no place left, the weakest makes room.
    void BringForward(OrderOffer best)
    {
        var leaving = usual.Length < Weighed ? null
            : usual.Where(card => !card.Order.Substitution).OrderBy(card => card.Order.EnoughCost).ThenBy(card => card.Most).FirstOrDefault();
        Offers = [.. usual.Where(card => card != leaving).Append(best).OrderBy(card => card.Order.Substitution).ThenBy(card => card.Order.Cost)];
        Others = [.. usualOthers.Select(offer => offer == best ? leaving : offer).OfType<OrderOffer>()];
    }
}
