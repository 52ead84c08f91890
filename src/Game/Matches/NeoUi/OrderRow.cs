namespace Quorvin.Match.Game.NeoUi;

using System.Collections;
using Quorvin.GUI;
using Quorvin.Match.Data;

/// The cards of a menu side by side. Over them stands what their chances are about, and they are as wide together: so the first of them and
/// the button at their end always lie in the same place. It unfolds all other orders above them.
public sealed class OrderRow : Component
{
    [Layout] readonly SceneObject cards = null!, letPlay = null!, order = null!, orderWithArt = null!, stake = null!;
    [Layout] readonly Text stakeWords = null!, moreWords = null!;
    [Layout] readonly Button moreButton = null!;
    [Layout] readonly Image moreIcon = null!;
    [Layout] readonly OtherOrders others = null!;

    // Until she has seen where they lie now.
    const float TimeToSee = 0.5f;

    OrderMenu? menu;
    double movedAt = double.NegativeInfinity;

    public SceneObject Cards => cards;

    public List<TacticsItem> Items { get; } = [];

    /// Momentum has brought or taken cards, and a press was meant for what lay there before.
    public bool HasJustMoved => World.RealTime <= movedAt + TimeToSee;

    /// For each card that comes to lie there.
    public Action<TacticsItem>? OnLay { get; set; }

    /// The others have come or gone.
    public Action<OrderMenu>? OnUnfold { get; set; }

    /// The menu advises another pitcher.
    public bool HasReliefCard => menu != null && Array.Exists(menu.Offers, offer => offer.Order.Substitution && offer.Order.ToPitcher());

    protected override void OnCreated()
    {
        moreButton.OnOneClick(() => Unfold(!others.Object.Active));
        others.OnClose = () => Unfold(false);
    }

    public void Show(OrderMenu menu)
    {
        Clear();
        this.menu = menu;
        LayCards();
        Spread(true);
        stake.Active = Items.Count > 0;
        stakeWords.Value = menu.Stake;
        Run(Foresee(menu));
    }

    /// One in each frame, before anybody has found the button.
    IEnumerator Foresee(OrderMenu menu)
    {
        foreach (var offer in menu.Others)
        {
            yield return null;
            if (this.menu != menu) yield break;
            offer.Foresee();
        }
    }

    void LayCards()
    {
        foreach (var offer in menu!.Offers.Prepend(menu.LetPlay).OfType<OrderOffer>()) Lay(offer, cards);
        moreButton.Object.Active = menu.Others.Length > 0;
    }

    void LayOthers()
    {
        foreach (var offer in menu!.Others) Lay(offer, others.Object);
    }

    void Lay(OrderOffer offer, SceneObject place)
    {
        var item = (offer.Order.IsLeftToBench ? letPlay : offer.Order.HasArt ? orderWithArt : order).Copy<TacticsItem>(place);
        item.Object.Name = $"tactic{offer.Order.MasterTactic!.groupId}";
        item.Set(offer);
        Items.Add(item);
        OnLay?.Invoke(item);
    }

    void Unfold(bool on)
    {
        if (on == others.Object.Active) return;
        if (on) LayOthers();
        else Remove(item => item.Object.Parent == others.Object);
        others.Object.Active = on;
        (moreWords.Key, moreIcon.Picture) = on ? ("Close", Picture.Find("ui/icons/chevron-down")) : ("MatchTacticsMore", Picture.Find("ui/icons/chevron-up"));
        OnUnfold?.Invoke(menu!);
    }

    /// That one alone.
    public void Keep(Tactics? chosen)
    {
        Items.Find(item => item.Model == chosen)?.Object.MoveTo(cards);
        Unfold(false);
        moreButton.Object.Active = false;
        Items.ForEach(item => item.Object.Active = item.Model == chosen);
        Spread(false);
    }

    void Spread(bool on) => cards.Get<LayoutElement>()!.FlexibleWidth = on ? 1 : 0;

    public void RideTide(bool on)
    {
        var before = menu!.Offers;
        menu.Ride(on);
        if (!before.SequenceEqual(menu.Offers)) movedAt = World.RealTime;
        Remove(_ => true);
        LayCards();
        if (menu.Others.Length == 0) Unfold(false);      // the only one has come forward
        else if (others.Object.Active) LayOthers();
    }

    public void Clear()
    {
        Unfold(false);
        Remove(_ => true);
        menu = null;
        stake.Active = moreButton.Object.Active = false;
    }

    void Remove(Predicate<TacticsItem> isOver)
    {
        foreach (var item in Items.FindAll(isOver))
        {
            item.Object.Active = false;     // or this frame would show it beside the new ones
            item.Object.Destroy();
        }
        Items.RemoveAll(isOver);
    }
}
