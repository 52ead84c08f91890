/*
 * Shows one offer as a card and passes presses on to callbacks, which TacticsDisplay sets to give
 * the order or to ask about it first. Set has to run before the card is used, because Model, Words
 * and the press handlers read the offer. It fills in what belongs to the offer as a whole and ends
 * with Refresh, which redraws the price, words and odds for the order's current form.
 */
namespace Quorvin.Match.Game.NeoUi;

using Quorvin.GUI;
using Quorvin.Match.Data;

/// The card of an order, with its price and chance. Pointing at it shows a short description, a long press shows the details.
public sealed class TacticsItem : Component
{
    [Layout] readonly Image title = null!;
    [Layout] readonly Text name = null!, cost = null!, fullCost = null!, noteWords = null!, brief = null!;
    [Layout] readonly AimLine odds = null!;
    [Layout] readonly SceneObject tidalEffect = null!, note = null!, scouted = null!, reduced = null!, tidalMark = null!, newMark = null!;
    [Layout] readonly Shape price = null!;
    [Layout] readonly CharacterListItem newcomer = null!;

    public OrderOffer Offer { get; private set; } = null!;
    public Tactics Model => Offer.Order;

    public CardWords Words => new(Offer);

    public Action<Tactics>? OnSelect { get; set; }
    public Action<Tactics>? OnLongPress { get; set; }

    protected override void OnCreated()
    {
        var button = Get<Button>()!;
        button.OnOneClick(Select);
        button.OnLongPress(() =>
        {
            // Without a handler, a long press makes no sound either.
            if (OnLongPress == null) return;
            AudioManager.I.PlaySe(Sound.Press);
            OnLongPress(Model);
        });
    }

    public void Set(OrderOffer offer)
    {
        Offer = offer;
        if (Model.IsLeftToBench) offer.NoteChance();
        newcomer.Object.Active = offer.Coming != null;
        if (offer.Coming != null) newcomer.SetCharacter(offer.Coming.PlayerCharacter, skinOn: true);
        newMark.Active = offer.IsNew;
        if (Model.MasterTactic is { } master) (title.Picture, name.Value) = (IconAtlasManager.I.GetTacticsIcon(master.groupId), master.title);
        Refresh();
    }

    /// Uses the form that is chosen now.
    public void Refresh()
    {
        // An order that costs too much gets a reason that names its cost and what remains.
        Get<Button>()!.OpenUnless(Model.EnoughCost ? null : "MatchTacticsShort", Model.Cost, Context.LogicCore.RemainCost);
        cost.Value = $"{Model.Cost}";
        price.Fill = Theme.Color(Model.EnoughCost ? "ink.navy" : "danger.fill");
        cost.Color = Theme.Color(Model.Tidal ? "ink.textAccentOnDark" : "white");
        reduced.Active = Model.Tidal || Model.Saved > 0;
        // The price before any reduction: a tidal order takes the cost of its plain form, another
        // adds back what was saved, so cost 30 with 10 saved gives 40.
        fullCost.Value = $"{(Model.Tidal ? Model.In(tidal: false).Cost : Model.Cost + Model.Saved)}";
        tidalEffect.Active = Model.Tidal;
        brief.Value = Words.Line;
        noteWords.Value = Words.Note;
        note.Active = noteWords.Value != "";
        note.Get<Shape>()!.Fill = Theme.Color(Model.Tidal ? "accent.500" : "ink.navy");
        noteWords.Color = Theme.Color(Model.Tidal ? "ink.text" : "white");
        // A note takes precedence over this mark, so note.Active has to be set first.
        scouted.Active = Offer.IsForWeakSpot && !note.Active;
        odds.Object.Active = Offer.Brings != null;
        if (Offer.Brings is { } brings) odds.Set(brings.Main);
        Get<Hint>()!.Words = Words.Hint;
    }

    /// Whether momentum would strengthen the order, or does.
    public void MarkTide(bool isOffered) => tidalMark.Active = isOffered && Offer.CanRide;

    /// <summary>
    /// The tutorial calls this too, so its choice takes the same path as a press.
    /// </summary>
    public void Select() => OnSelect?.Invoke(Model);
}
