namespace Quorvin.Match.Game.NeoUi;

using Quorvin.Match.Data;

/// The orders that get a card before this at-bat: a ladder, on which a dearer one always brings clearly more of what the score asks for. So the question is how much the moment is worth. One beside it may be dear in vain.
/// They stand by their price, and changes of players come last.
public sealed class OrderMenu
{
    /// So many cards lie side by side.
    public const int Row = 6;

    // More than that nobody weighs against each other. Changes of players come beside them.
    const int Weighed = 3;

    // In percent. Where nothing helps so much, and where nothing can be saved any more, the little counts.
    const int Clear = 2;

    // In percent. A dearer card brings at least so much more.
    const int Step = 2;

    // By such a part less may one bring that the last question hasn't offered: nobody weighs the same two again and again.
    const int Variety = 4;

    /// In percent. So much is worth a question.
    public const int Worth = 4;

    // So many leave a choice.
    const int Choice = 2;

    const int FirstInnings = 3;

    readonly AtBatOutlook now = new();

    public OrderMenu(IEnumerable<Tactics> orders)
    {
        OrderOffer[] all = [.. orders.Where(order => !IsForNewcomer(order)).OrderBy(order => order.Substitution).ThenBy(order => order.Cost).ThenBy(order => order.MasterTactic!.groupId).Select(order => new OrderOffer(order, now))];
        if (Sequence.Sequence.IsTutorialPartA)
        {
            Offers = [.. all.OrderBy(offer => offer.Order.MasterTactic!.groupId)]; // as the lesson counts them
            return;
        }
        int least = now.IsInLastHalf ? 1 : Math.Clamp(all.Max(offer => offer.Gain) ?? 0, 1, Clear);
        var plays = all.Where(offer => offer is { Gain: not null, Order.Substitution: false }).ToLookup(offer => offer.Order.EnoughCost);
        var cards = LadderOf(plays[true], least);
        // What she can't pay shows what saving would bring, where little else is left.
        if (cards.Count < Choice) cards.AddRange(LadderOf(plays[false].Where(offer => cards.TrueForAll(card => offer.IsStepAbove(card, Step))), least).Take(1));
        if (cards.Count < Weighed && FindFurther(plays[true].Except(cards), cards) is { } further) cards.Add(further);
        if (cards.Count < Weighed && FindDear(plays[true].Except(cards), cards, least) is { } dear) cards.Add(dear);
        cards.AddRange([.. ChangesBeside(cards, all, least).Take(Row - cards.Count)]);
        Offers = Array.FindAll(all, cards.Contains);
        foreach (var offer in Offers)
        {
            offer.IsAdvised = offer.Order.IsScouted && offer.Brings?.Main.Gain is > 0 and var gain && gain >= Most;
            offer.SharesReason = Offers.Where(other => other.Order.Reason == offer.Order.Reason).MaxBy(other => other.Brings?.Main.Gain) != offer;
        }
    }

    /// From the top down: of those that bring about the most the one that was scouted, is new or the cheapest, then what costs less and brings clearly less.
    static List<OrderOffer> LadderOf(IEnumerable<OrderOffer> plays, int least)
    {
        List<OrderOffer> ladder = [];
        var left = plays.Where(offer => offer.Brings?.Main.Gain >= least).ToList();
        while (left.Count > 0 && ladder.Count < Weighed)
        {
            int most = left.Max(offer => offer.Brings!.Main.Gain);
            var next = left.Where(offer => offer.Brings!.Main.Gain > most - (offer.WasJustShown ? Step : Math.Max(Step, most / Variety)))
                .MinBy(offer => (!offer.Order.IsScouted, offer.WasJustShown, offer.Order.Cost, -offer.Brings!.Main.Gain))!;
            ladder.Add(next);
            left.RemoveAll(offer => !next.IsStepAbove(offer, Step));
        }
        return ladder;
    }

    /// One may stay for another reason, which it tells: the momentum that it brings, or the other aim.
    static OrderOffer? FindFurther(IEnumerable<OrderOffer> plays, List<OrderOffer> cards)
    {
        var further = plays.Where(offer => offer.IsForComeback || offer.IsForOther && cards.TrueForAll(offer.DoesMoreForOther))
            .MaxBy(offer => (offer.IsForComeback, offer.Brings!.Other.Gain));
        further?.TellsOther = further is { IsForOther: true, IsForComeback: false };
        return further;
    }

    /// One that costs as much as the best or more and brings no more, but has something else to give: the price alone tells nothing.
    static OrderOffer? FindDear(IEnumerable<OrderOffer> plays, List<OrderOffer> cards, int least)
    {
        if (cards.Where(card => card.Order.EnoughCost).MaxBy(card => card.Brings!.Main.Gain) is not { } best) return null;
        var dear = plays.Where(offer => offer.Order.Cost >= best.Order.Cost && offer.Brings!.Main.Gain >= least && offer.Brings.Main.Gain <= best.Brings!.Main.Gain
                && (cards.TrueForAll(offer.DoesMoreForOther) || offer is { LiftsInnings: true, WasJustShown: false } && offer.Brings.Main.Gain > best.Brings.Main.Gain - Worth))
            .MaxBy(offer => (!offer.LiftsInnings, offer.Brings!.Main.Gain));
        dear?.TellsOther = !dear.LiftsInnings;
        return dear;
    }

    /// Changes of players that are needed, or help more than a card that costs no player. The best first. In the first innings nobody gives up a player for one at-bat.
    static IEnumerable<OrderOffer> ChangesBeside(List<OrderOffer> cards, OrderOffer[] all, int least) =>
        all.Where(offer => offer.Order.Substitution && (offer.IsNeeded || Context.AtBat.InningNumber > FirstInnings && offer.Gain >= least && offer.Brings?.Main.Gain > 0 && !cards.Exists(card => card.Replaces(offer))))
            .OrderByDescending(offer => offer.IsNeeded).ThenByDescending(offer => offer.Gain);

    /// All that can be ordered, as the cards show it.
    public static OrderMenu ForAll() => new(LogicCore.GetValidTactics().FindAll(order => !order.IsLeftToBench));

    /// What can be ordered besides changes of players.
    public static OrderMenu ForPlay() => new(LogicCore.GetValidTactics().FindAll(order => order is { IsLeftToBench: false, Substitution: false }));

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

    /// Worth stopping a match that may turn: there is something to weigh, and the chance on a card tells it. In the last half little is enough.
    public bool IsWorthAsking => HasChoice && (now.IsInLastHalf && Context.AtBat.IsPlayerTurn || now.IsLastStand && Most >= Clear || HasHelp && Payable.Any(offer => offer.IsNeeded || offer.Brings?.Main.Gain > Clear));

    /// What the best of them brings of what the score asks for, in percent.
    public int Most => Payable.Max(offer => offer.Brings?.Main.Gain) ?? 0;

    /// What there is to weigh, the best first: the same again is no new question.
    public IEnumerable<int> Ranking => Payable.OrderByDescending(offer => offer.Brings?.Main.Gain).Select(offer => offer.Order.MasterTactic!.groupId);

    /// There is something to weigh: nobody is asked about a single card, unless it is late and close, and it helps clearly. Where one swing of the rivals may cost the match, any help will do.
    public bool HasChoice => Payable.Count() >= (now.IsLateAndNear && Most >= (now.IsLastStand ? Clear : Worth) ? 1 : Choice);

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
