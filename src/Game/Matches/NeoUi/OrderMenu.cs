namespace Quorvin.Match.Game.NeoUi;

using Quorvin.Match.Data;

/// The cards before this at-bat: a ladder by price. On its lowest step nobody orders anything, and each dearer order brings clearly more of what the score asks for. So the question is how much the moment is worth.
/// A single one gets another beside it, cheaper or stronger.
/// Changes of players come last.
public sealed class OrderMenu
{
    /// So many cards lie side by side.
    public const int Row = 4;

    // More than that nobody weighs against letting them play.
    const int Weighed = Row - 1;

    // In percent. So much more a dearer card brings, and at least.
    const int Step = 3, Clear = 2;

    /// So long a fresh pitcher may settle down, and nobody is changed.
    public const int FirstInnings = 3;

    // In percent. Cards that bring no more than that look all the same.
    const int Alike = 6;

    // In percent. With less than that nobody counts on it.
    const int Hopeless = 20, Safe = 85;

    readonly AtBatOutlook now = new();

    /// <param name="orders">All that the rules allow.</param>
    /// <param name="kept">The groups of those that lay there before somebody came in. She may have wanted both: as long as one of them helps, no others take their place.</param>
    public OrderMenu(IEnumerable<Tactics> orders, IEnumerable<int>? kept = null)
    {
        var isOwn = orders.ToLookup(order => !order.IsLeftToBench);
        LetPlay = isOwn[false].Select(order => new OrderOffer(order, now)).FirstOrDefault();
        OrderOffer[] all = [.. isOwn[true].Where(order => !IsForNewcomer(order)).OrderBy(order => order.Substitution).ThenBy(order => order.Cost).ThenBy(order => order.MasterTactic!.groupId).Select(order => new OrderOffer(order, now))];
        if (Sequence.Sequence.IsTutorial)
        {
            all = Array.FindAll(all, offer => !offer.IsNoseScratch);
            if (Array.Exists(all, offer => offer.Order.EnoughCost && offer.Gain >= OrderOffer.Least)) all = Array.FindAll(all, offer => offer.Gain >= OrderOffer.Least);
            // As the lesson has chosen them, but nobody pays more for hardly more.
            Cards = Offers = Array.FindAll(all, offer => !Array.Exists(all, other => offer.Order.Cost > other.Order.Cost && offer.Gain < other.Gain + Clear));
            return;
        }
        var plays = all.Where(offer => !offer.Order.Substitution && !offer.IsNoseScratch).ToLookup(offer => offer.Order.EnoughCost);
        List<OrderOffer> cards = kept == null ? [] : [.. all.Where(offer => offer.Gain >= OrderOffer.Least && kept.Contains(offer.Order.MasterTactic!.groupId))];
        bool isNew = !cards.Exists(card => card.Order.EnoughCost);
        if (isNew) cards = NewOf(all, plays[true]);
        OrderOffer[] changes = [.. ChangesBeside(cards, all)];
        if (cards.Count == Weighed && changes is [var first, ..] && (first.IsNeeded || cards.TrueForAll(card => card.Gain < first.Gain))) cards.Remove(cards.MinBy(card => card.Gain)!);
        cards.AddRange(changes.Take(Weighed - cards.Count));
        // What she can't pay shows what saving would have brought. It takes nobody's place who costs nothing.
        if (isNew && cards.Count < Weighed) cards.AddRange(LadderOf(plays[false].Where(offer => offer.IsWorthIt && cards.TrueForAll(card => card.Order.Substitution ? card.Gain != offer.Gain : offer.IsStepAbove(card, Step)))).TakeLast(1));
        Cards = Offers = Array.FindAll(all, cards.Contains);
        Others = [.. all.Except(Offers).Where(offer => offer.Brings != null).OrderBy(offer => offer.Order.Substitution).ThenByDescending(offer => offer.Brings!.Main.Gain)];
        foreach (var offer in all) offer.Beside = Offers;
        LetPlay?.IsAlone = Offers.Length == 0;
        if (Most <= Alike) Payable.Where(offer => offer.Surplus > offer.Gain).MaxBy(offer => offer.Surplus)?.TellsSurplus = true;
    }

    /// What she can pay, besides changes of players.
    List<OrderOffer> NewOf(OrderOffer[] all, IEnumerable<OrderOffer> plays)
    {
        var cards = LadderOf(plays.Where(offer => offer.IsWorthIt));
        // Nobody only looks on at the last out or with full bases, or saves for later where the match may turn.
        if (cards.Count == 0 && now.IsGreat) cards = LadderOf(plays.Where(offer => offer.Gain >= OrderOffer.Least));
        if (cards.Count > 0) AddClassic(cards, plays);
        // What the notes name is there wherever it helps.
        if (plays.FirstOrDefault(offer => offer is { Order.IsScouted: true, IsWorthIt: true }) is { } scouted && !cards.Contains(scouted) && !cards.Exists(scouted.IsOutdoneBy))
        {
            cards.RemoveAll(card => card.Gain == scouted.Gain || card.Order.Cost == scouted.Order.Cost || card.IsOutdoneBy(scouted));
            cards.Add(scouted);
        }
        // Everybody expects it there, if it helps.
        if (now.CallsForBunt && plays.FirstOrDefault(offer => offer.IsFor(TacticGroup.Bunt) && offer.Gain >= OrderOffer.Least) is { } bunt && !cards.Contains(bunt) && !cards.Exists(bunt.IsOutdoneBy))
        {
            cards.RemoveAll(card => card.IsOutdoneBy(bunt));
            if (cards.Count == Weighed) cards.Remove(cards.MinBy(card => card.Gain)!);
            cards.Add(bunt);
        }
        if (cards.Count == 1 && FindOther(cards[0], plays) is { } other && (now.IsGreat || !other.IsHardlyBetterThan(cards[0]) && !cards[0].IsHardlyBetterThan(other))) cards.Add(other);
        // What costs nothing stands beside her last energy, unless that would be a waste then.
        if ((now.IsForTheLastOut || now.IsTurningPoint) && cards.Count < 2) cards.AddRange(all.Where(offer => offer.IsNoseScratch && offer.Gain >= OrderOffer.Least && !cards.Exists(card => card.IsOutdoneBy(offer))));
        return cards;
    }

    /// One card alone looks as if all others were locked. Nobody pays more for less, not even in a great moment.
    static OrderOffer? FindOther(OrderOffer card, IEnumerable<OrderOffer> plays) =>
        plays.Where(offer => offer != card && offer.Gain >= OrderOffer.Least && (offer.Order.Cost, offer.Gain) != (card.Order.Cost, card.Gain) && !offer.IsPassedBy(card) && !card.IsPassedBy(offer))
            .MinBy(offer => (!offer.DiffersFrom(card), !offer.IsWorthIt, -offer.Gain));

    /// With a runner on third everybody expects the infield to come in, unless two outs at once are the better plan. What is no clear step above or below it makes room.
    static void AddClassic(List<OrderOffer> cards, IEnumerable<OrderOffer> plays)
    {
        if (plays.FirstOrDefault(offer => offer.IsFor(TacticGroup.InfieldIn) && offer.Gain >= OrderOffer.Least) is not { } classic
            || cards.Exists(card => card == classic || card.IsFor(TacticGroup.DoublePlayDepth) && card.Gain >= classic.Gain)) return;
        cards.RemoveAll(card => !card.IsStepAbove(classic, Clear) && !classic.IsStepAbove(card, Clear));
        if (cards.Count == Weighed) cards.Remove(cards.MinBy(card => card.Gain)!);
        cards.Add(classic);
    }

    /// From the top down: of those that bring about the most the one that was scouted or the cheapest, then what costs less and brings clearly less.
    /// Where nobody saves, in the last inning or with more energy than there is room for, the strongest comes first.
    static List<OrderOffer> LadderOf(IEnumerable<OrderOffer> plays)
    {
        bool spends = Context.AtBat.InningNumber >= MatchCommon.InningMax || Context.LogicCore.SpareEnergy >= OrderOffer.Dear;
        List<OrderOffer> ladder = [];
        var left = plays.ToList();
        while (left.Count > 0 && ladder.Count < Weighed)
        {
            int most = left.Max(offer => offer.Gain!.Value);
            var next = left.Where(offer => offer.Gain > most - Step)
                .MinBy(offer => (!offer.Order.IsScouted, spends ? -offer.Gain : 0, offer.Order.Cost, -offer.Gain))!;
            ladder.Add(next);
            left.RemoveAll(offer => !next.IsStepAbove(offer, Step) || offer.IsHardlyCheaperThan(next));
        }
        return ladder;
    }

    /// Not before the fourth inning, unless the pitcher is tired. Of two that bring the same, the one that leaves her in the match.
    static IEnumerable<OrderOffer> ChangesBeside(List<OrderOffer> cards, OrderOffer[] all) =>
        all.Where(offer => offer.Order.Substitution && (offer.IsNeeded || Context.AtBat.InningNumber > FirstInnings && offer.Gain >= OrderOffer.Least && !cards.Exists(card => card.Replaces(offer) || offer.IsHardlyCheaperThan(card))))
            .OrderByDescending(offer => offer.IsNeeded).ThenByDescending(offer => offer.Gain).ThenBy(offer => offer.IsForPitcher).DistinctBy(offer => offer.Gain);

    /// All that can be ordered, as the cards show it.
    public static OrderMenu ForAll() => new(LogicCore.GetValidTactics());

    /// What can be ordered besides changes of players.
    public static OrderMenu ForPlay() => new(LogicCore.GetValidTactics().FindAll(order => !order.Substitution));

    /// Who has just been sent to bat or to the mound stays.
    static bool IsForNewcomer(Tactics order) => order.Substitution && (order.ToHitter() && Context.AtBat.Batter.PlaceNow == Model.Position.Index.PinchHitter
        || order.ToPitcher() && Context.GameData!.OrderTally.Calls.Any(call => call.Reliever == Context.AtBat.Pitcher.memberId && call.OnMound is not { Outs: > 0 }));

    /// To order nothing.
    public OrderOffer? LetPlay { get; }

    /// What there is besides.
    public OrderOffer[] Offers { get; }

    /// All else that can be ordered, by what it brings, and changes of players last. Nobody advises it, but who asks for a bunt sees what it would do.
    public OrderOffer[] Others { get; } = [];

    /// Those that lie there now.
    public OrderOffer[] Cards { get; private set; }

    public IEnumerable<OrderOffer> Payable => Offers.Where(offer => offer.Order.EnoughCost);

    /// Something would help, and she can pay it.
    public bool HasChoice => Payable.Any();

    /// She can weigh cards against each other, and not only one against none.
    public bool HasSeveral => Payable.Skip(1).Any();

    /// With the best of them there is a real chance, and without any it may well go wrong.
    public bool IsUndecided => now.Main.Before + Most >= Hopeless && now.Main.Before < Safe;

    /// Much of her energy can go into one of them.
    public bool HasDear => Payable.Any(offer => offer.Order.Cost >= OrderOffer.Dear);

    /// Something would help, but she hasn't the energy for any of it.
    public bool IsBeyondMeans => Offers.Length > 0 && !HasChoice;

    /// What would help then, its price, and what she has.
    public string Lack => Localize.I.Format("MatchFieldNoEnergy", Offers[0].Order.MasterTactic!.title, Offers[0].Order.Cost, Context.LogicCore.RemainCost);

    /// What the best of them brings of what the score asks for, in percent.
    public int Most => Payable.Max(offer => offer.Gain) ?? 0;

    /// What the chances are about.
    public string Stake => now.Main.Aim.MarkedChanceName;

    /// The most that momentum adds to the chance on one of them. Null where none is worth it.
    public int? GainByTide => Cards.Where(offer => offer.CanRide).Max(offer => offer.GainByTide);

    /// It would help if she had saved more.
    public bool LacksEnergyToRide => Array.Exists(Cards, offer => offer.IsBetterWithTide && !offer.CanRide);

    /// How a match ends that nobody decides.
    public string Advice => now.MayEndInDraw ? Localize.I.Get(Context.GameData!.IsReplayedAfterDraw ? "MatchAdviceReplay" : "MatchAdviceDraw") : "";

    public bool IsRidden { get; private set; }

    /// Lays out the others, too, or only what it advises.
    public void Unfold(bool on)
    {
        Cards = on ? [.. Offers, .. Others] : Offers;
        Ride(IsRidden);
    }

    /// Momentum helps some orders more than others. Where a cheaper one then brings more, the dearer is closed meanwhile.
    public void Ride(bool tide)
    {
        IsRidden = tide;
        foreach (var offer in Cards) offer.Ride(tide);
        foreach (var offer in Offers) offer.IsPassed = tide && Array.Exists(Offers, offer.IsPassedBy);
    }
}
