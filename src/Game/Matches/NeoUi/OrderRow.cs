namespace Quorvin.Match.Game.NeoUi;

using System.Collections;
using Quorvin.GUI;
using Quorvin.Match.Data;

/// The cards of a menu side by side, with a heading that says what their chances are about. The row always has the same width, so
/// that its first card and the button at its end stay in place. The button shows all other orders above the cards.
public sealed class OrderRow : Component
{
    [Layout] readonly SceneObject cards = null!, letPlay = null!, order = null!, orderWithArt = null!, stake = null!;
    [Layout] readonly Text stakeWords = null!, moreWords = null!;
    [Layout] readonly Shape stakePlate = null!;
    [Layout] readonly Button moreButton = null!;
    [Layout] readonly Image moreIcon = null!;
    [Layout] readonly OtherOrders others = null!;

    OrderMenu? menu;

    public SceneObject Cards => cards;

    public List<TacticsItem> Items { get; } = [];

    /// Called for each card that is added or has changed.
    public Action<TacticsItem>? OnLay { get; set; }

    /// Called when the other orders are shown or hidden.
    public Action<OrderMenu>? OnUnfold { get; set; }

    /// The menu recommends another pitcher.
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
        (stakePlate.Fill, stakeWords.Color) = menu.HasNewStake ? (Theme.Color("accent.500"), Theme.Color("ink.text"))
            : (Theme.Color("ink.navy"), Theme.Color("white"));
        Run(Foresee(menu));
    }

    /// One order in each frame, before the player finds the button.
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
        others.Object.Active = menu!.ShowsOthers = on;
        (moreWords.Key, moreIcon.Picture) = on ? ("Close", Picture.Find("ui/icons/chevron-down")) : ("MatchTacticsMore", Picture.Find("ui/icons/chevron-up"));
        OnUnfold?.Invoke(menu!);
    }

    /// Keeps only the chosen card.
    public void Keep(Tactics? chosen)
    {
        Items.Find(item => item.Model == chosen)?.Object.MoveTo(cards);
        Unfold(false);
        moreButton.Object.Active = false;
        Items.ForEach(item => item.Object.Active = item.Model == chosen);
        Spread(false);
    }

    void Spread(bool on) => cards.Get<LayoutElement>()!.FlexibleWidth = on ? 1 : 0;

    /// All cards stay in their places.
    public void RideTide(bool on)
    {
        menu!.Ride(on);
        foreach (var item in Items)
        {
            item.Refresh();
            OnLay?.Invoke(item);
        }
    }

    /// The player has made her choice, so she knows the cards.
    public void NoteSeen() => Items.ForEach(item => NewTactics.Set(item.Model.Id, isNew: false));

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
            item.Object.Active = false;     // otherwise it would be visible for one frame beside the new cards
            item.Object.Destroy();
        }
        Items.RemoveAll(isOver);
    }
}
