namespace Quorvin.Match.Game.NeoUi;

using Quorvin.Match.Data;

/// An order that can be chosen before this at-bat, and what it would bring.
public sealed class OrderOffer
{
    const int LeastByTide = 2;

    readonly OrderOutlook? usual;
    readonly Lazy<OrderOutlook?> strong;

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

    public bool IsGain => Brings is { IsGain: true };

    /// Changes nothing here. A newcomer stays for more than this at-bat.
    public bool IsIdle => Coming == null && Brings is { IsIdle: true };

    /// All are looked at in their stronger forms, and this one has none that is worth its price here.
    public bool IsLeftOut { get; private set; }

    public bool CanBeGiven => !IsLeftOut && Order.EnoughCost;

    public bool IsBetterWithTide => Order.CanTidal
        && (usual == null || strong.Value is { } more && usual.Aims.Zip(more.Aims).Any(aim => aim.Second.Gain >= aim.First.Gain + LeastByTide));

    public void Ride(bool tide)
    {
        Order.Tidal = tide && IsBetterWithTide;
        IsLeftOut = tide && !Order.Tidal;
    }
}
