namespace Quorvin.Match.Game.NeoUi;

using Quorvin.Match.Data;

/// An order that can be chosen before this at-bat, and its effect. <see cref="CardWords"/> describes it on its card.
public sealed class OrderOffer
{
    /// In percent. The match doesn't stop for an order that brings less.
    public const int Least = 3;

    readonly AtBatOutlook now;
    readonly OrderOutlook? usual;
    readonly Lazy<OrderOutlook?> strong;

    public OrderOffer(Tactics order, AtBatOutlook now)
    {
        (Order, this.now) = (order, now);
        if (order.Substitution) Coming = SubstitutionCandidates.ComingIn(order, now).FirstOrDefault();
        if (order.Substitution && order.ToPitcher() && Coming != null) Relief = new(order, Coming, now);
        usual = Relief?.Brings ?? now.Of(order.In(tidal: false), Coming);
        strong = new(() => now.Of(order.In(tidal: true)));
    }

    public Tactics Order { get; }

    /// The best player for a substitution.
    public PlayerBase? Coming { get; }

    /// The player who has to leave for good. Null if the user has to choose her first.
    public PlayerBase? Leaving => SubstitutionCandidates.FirstToLeave(Order, Coming, SubstitutionCandidates.Leaving(Order, Context.LogicCore.CurrentInning()));

    /// Set for a change of pitchers.
    public ReliefOutlook? Relief { get; }

    /// The effect of the order; null if it can't be predicted.
    public OrderOutlook? Brings => Order.Tidal ? strong.Value : usual;

    /// By how much the order raises the main chance, in percent. Null if it makes no sense to give it.
    public int? Gain => Relief is { IsAdvised: false } ? null : Brings?.Main.Gain;

    /// The same for a big inning. If the card doesn't show one, the same as <see cref="Gain"/>.
    public int? BigGain => Gain == null ? null : Brings?.Big?.Gain ?? Gain;

    /// The larger of both.
    public int? Most => BigGain > Gain ? BigGain : Gain;

    /// The chance on the card by which the order will be judged.
    public AimChance? Promise => Brings?.Promise;

    /// The second chance, if the player has to weigh it against the main one, or if it is the only reason for a higher price.
    public AimChance? Trade => Brings?.Trade ?? (Brings?.Big is { Gain: >= Least } big
        && Array.Exists(Beside, card => card != this && card.Order.Cost <= Order.Cost && card.Gain >= Gain) ? big : null);

    /// The opponent notes recommend the order, and it still does more than usual.
    public bool IsForWeakSpot => Order.IsWeakSpot && !IsWorn && Gain > 0;

    /// The rivals have seen the order, so it is clearly weaker.
    public bool IsWorn => Order.TimesSeen > 0 && Brings != null && now.AsNew(Order) - Brings.Main.After >= OrderOutlook.WorthMentioning;

    /// The new player bats or runs for the pitcher, who then has to leave.
    public bool IsForPitcher => Order.Substitution && !Order.ToPitcher() && Leaving?.LuaModel?.isPitcher == true;

    /// Whether the order is listed when the player asks for all of them: every play that changes a number, but only changes of
    /// players that help, and no change of a fresh pitcher without a reason.
    public bool IsToBeSeen => Brings is { Main.Gain: var gain, Trade: var trade }
        && (Order.Substitution ? OrderMenu.IsTimeForChanges && Gain > 0 : gain != 0 || trade != null);

    /// The change of players gets a card. Smaller improvements are listed among the other orders.
    public bool IsChangeWorthACard => Relief?.IsWorthACard ?? (OrderMenu.IsTimeForChanges && Gain >= Least);

    public bool IsFor(int group) => Order.MasterTactic!.groupId == group;

    /// It costs nothing, but the rivals only fall for it once in a match.
    public bool IsNoseScratch => IsFor(TacticGroup.ScratchNose);

    /// The player has learned it, but not yet seen its card.
    public bool IsNew => NewTactics.Has(Order.Id);

    /// All orders that the menu recommends.
    public OrderOffer[] Beside { get; set; } = [];

    /// There is no other card.
    public bool IsAlone { get; set; }

    /// By how much the stronger form raises the chance on the card further.
    public int? GainByTide => Order.CanTidal && usual != null && strong.Value is { } more ? more.Main.After - usual.Main.After : null;

    /// The difference is large enough to be worth the price.
    public bool IsBetterWithTide => GainByTide >= Least;

    /// The stronger form is worth its price, and the player can pay for it.
    public bool CanRide => IsBetterWithTide && Order.EnoughTidalCost;

    /// Switches to the stronger form, if that helps and the player can pay for it.
    public void Ride(bool tide) => Order.Tidal = tide && CanRide;

    /// Calculates the values for its card in advance, because several at once take longer than a frame.
    public void Foresee() => _ = (Relief?.SavesRuns, IsBetterWithTide);

    /// Called when the player reads the chance on the card.
    public void NoteChance() => Context.GameData!.ShownChances.Note(now.Shown);
}
