namespace Quorvin.Match.Game.NeoUi;

using Quorvin.Match.Data;
using Quorvin.Scene.MatchSetting;

/// An order that can be chosen before this at-bat, and what it would bring.
public sealed class OrderOffer
{
    const int LeastByTide = 2, Tired = 50; // percent; from there on a pitcher loses control

    readonly OrderOutlook? usual;
    readonly Lazy<OrderOutlook?> strong;

    bool isAskedToRide;

    public OrderOffer(Tactics order, AtBatOutlook now)
    {
        Order = order;
        Coming = order.Substitution ? SubstitutionCandidates.ComingIn(order, now).FirstOrDefault() : null;
        usual = now.Of(order.In(tidal: false), Coming);
        strong = new(() => now.Of(order.In(tidal: true)));
    }

    public Tactics Order { get; }

    /// Who is the first choice for a substitution.
    public PlayerBase? Coming { get; }

    /// Null where nobody can tell.
    public OrderOutlook? Brings => Order.Tidal ? strong.Value : usual;

    /// What it does for the aim that it helps most. A pitcher who is still fresh stays, whoever would do a little better.
    public int? Gain => IsRelief && !IsNeeded ? null : Brings?.Gain;

    /// The bench has a reason for it, whatever it brings in this at-bat.
    public bool IsNeeded => IsRelief && Coming != null && (IsForTiredPitcher || MatchStopSetting.IsAboutRelief);

    bool IsRelief => Order.Substitution && Order.ToPitcher();
    bool IsForTiredPitcher => IsRelief && Context.LogicCore.GetPitcherStaminaRate() * 100 < Tired;

    public bool CanRide => IsBetterWithTide && Order.EnoughTidalCost;

    bool IsBetterWithTide => Order.CanTidal
        && (usual == null || strong.Value is { } more && usual.Aims.Zip(more.Aims).Any(aim => aim.Second.Gain >= aim.First.Gain + LeastByTide));

    /// What has to be known besides its chances, in a word or two.
    public string Note => !Order.EnoughCost ? Localize.I.Get("MatchTacticsTooDear")
        : isAskedToRide && !Order.Tidal ? IsBetterWithTide ? Localize.I.Format("MatchTacticsRideNeeds", Order.TidalCost) : Localize.I.Get("MatchTacticsNoRide")
        : IsForTiredPitcher ? Localize.I.Get("MatchTacticsTired") : "";

    /// Does as much for each aim and costs no more. What a change of players costs no price tells.
    public bool IsBetterThan(OrderOffer other)
    {
        if (Order.Substitution || other.Order.Substitution || !Order.EnoughCost || Order.Cost > other.Order.Cost || Brings is not { } own || other.Brings is not { } others) return false;
        int[] leads = [.. own.Aims.Zip(others.Aims, (mine, hers) => mine.Gain - hers.Gain)];
        return Array.TrueForAll(leads, lead => lead >= 0) && (leads.Any(lead => lead > 0) || Order.Cost < other.Order.Cost);
    }

    /// One that gains nothing by it, or can't pay it, stays as it is.
    public void Ride(bool tide) => (isAskedToRide, Order.Tidal) = (tide, tide && CanRide);
}
