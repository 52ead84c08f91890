namespace Quorvin.Match.Game.NeoUi;

using Quorvin.Match.Data;

/// The orders that get a card before this at-bat: those that help one of its aims, and leave a question beside the others.
/// Each has its place through the match, so that the hand finds it; changes of players come last.
public sealed class OrderMenu
{
    /// So many cards lie side by side.
    public const int Row = 6;

    // In percent. Where nothing helps so much, and where nothing can be saved any more, the little counts.
    const int Clear = 2;

    /// In percent. So much is worth a question.
    public const int Worth = 4;

    // So many leave a choice.
    const int Choice = 2;

    readonly AtBatOutlook now = new();

    public OrderMenu(IEnumerable<Tactics> orders)
    {
        OrderOffer[] all = [.. orders.OrderBy(order => order.Substitution).ThenBy(order => order.MasterTactic!.groupId).Select(order => new OrderOffer(order, now))];
        if (Sequence.Sequence.IsTutorialPartA)
        {
            Offers = all;
            return;
        }
        int least = now.IsInLastHalf ? 1 : Math.Clamp(all.Max(offer => offer.Gain) ?? 0, 1, Clear);
        var helpful = Array.FindAll(all, offer => offer.IsNeeded || offer.Gain >= (offer.IsForComeback ? 1 : least));
        var best = helpful.Where(offer => !Array.Exists(helpful, other => other.IsBetterThan(offer)))
            .OrderByDescending(offer => offer.IsNeeded || offer.IsForComeback).ThenByDescending(offer => offer.Gain).Take(Row).ToHashSet();
        // She chooses, even if the other one hardly helps, unless it is simply worse.
        best.UnionWith(all.Where(offer => !best.Contains(offer) && offer.Gain > 0 && !best.Any(other => other.IsAsGoodAs(offer)))
            .OrderByDescending(offer => offer.Gain).Take(Choice - best.Count));
        Offers = Array.FindAll(all, best.Contains);
    }

    /// What can be ordered besides changes of players. Only these bring a question.
    public static OrderMenu ForPlay() => new(LogicCore.GetValidTactics().FindAll(order => order is { IsLeftToBench: false, Substitution: false }));

    public OrderOffer[] Offers { get; }

    /// Those that help clearly.
    public IEnumerable<OrderOffer> Helpful => Offers.Where(offer => offer.IsNeeded || offer.Gain >= (now.IsInLastHalf && Context.AtBat.IsPlayerTurn ? Clear : Worth));

    /// Is worth a question: one of them helps clearly, and there is energy to choose another one.
    public bool IsQuestion => Helpful.Any() && Offers.Count(offer => !offer.Order.IsShort) >= Choice;

    /// How likely the aim that the score asks for is without an order.
    public IEnumerable<AimChance> Now => Telling(now.Aims, withOther: ShowsBoth);

    /// What speaks for an order: what it does for that aim, and for the other one where it would seem pointless without.
    public IEnumerable<AimChance> Telling(OrderOffer offer) => Telling(offer.Brings?.Aims ?? [], ShowsBoth || IsForOther(offer));

    static IEnumerable<AimChance> Telling(IEnumerable<AimChance> aims, bool withOther) => aims.OrderByDescending(aim => aim.Aim.IsMain).Take(withOther ? 2 : 1);

    /// For who wants all numbers.
    bool ShowsBoth => Preference.ShowsNumbers && Array.Exists(Offers, IsForOther);

    /// To do without, or a cheaper one, does as much for the aim that the score asks for.
    bool IsForOther(OrderOffer offer) => offer.Brings is { } brings && (brings.Main.Gain <= 0 && brings.Other.Gain > 0
        || Array.Exists(Offers, cheaper => cheaper.Order.Cost <= offer.Order.Cost && cheaper.Brings is { } others
            && others.Main.Gain >= brings.Main.Gain && brings.Other.Gain - others.Other.Gain >= Worth));

    /// Where the stronger form of one of them would gain most. Null where none is worth it.
    public AimChance? GainByTide => Offers.Where(offer => offer.CanRide).Select(offer => offer.GainByTide).MaxBy(chance => chance?.Gain);

    /// Why there is no choice, or how a match ends that nobody decides. Once a match, that an order takes more than usual.
    public string Advice => IsFirstAllIn ? Localize.I.Get("MatchAdviceAllIn")
        : Offers.Length == 1 ? Localize.I.Get(Context.AtBat.AfterGameSituation.NumOfBaseRunner > 0 ? "MatchAdviceOnly" : "MatchAdviceNobodyOn")
        : now.MayEndInDraw ? Localize.I.Get("MatchAdviceDraw") : "";

    /// The orders have just begun to take all that is left.
    public bool IsFirstAllIn => Array.Exists(Offers, offer => offer.Order.IsAllIn)
        && (Context.GameData!.AllInStep ??= Context.LogicCore.Simulator!.processCount) == Context.LogicCore.Simulator!.processCount;

    public void Ride(bool tide) => Array.ForEach(Offers, offer => offer.Ride(tide));
}
