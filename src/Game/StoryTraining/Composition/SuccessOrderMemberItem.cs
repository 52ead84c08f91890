using Quorvin.SuccessCardGame.UI;

namespace Quorvin.Success;

/// A place in the line-up for a training run. Girls and positions can be dragged to other places.
public sealed class SuccessOrderMemberItem : Component, IPointerDrag, IPointerDrop
{
    public enum DraggingType { None, Character, Position }

    [Layout] readonly Text battingOrderText = null!, conditionText = null!;
    [Layout] readonly PositionMark positionMark = null!;
    [Layout] readonly CharacterListItemRectangular thumbnail = null!;
    [Layout] readonly SceneObject plusButton = null!, targetFrame = null!, conditionMask = null!, bonusLabel = null!, shade = null!, cards = null!;
    [Layout] readonly SuccessCardImage deckCard = null!;
    [Layout] readonly PlanningCardTile[] shopCards = [];

    public Character? Character { get; private set; }

    public SceneObject Cards => cards;

    /// Her details have buttons to her training and her links.
    public bool LeadsToTraining { set => thumbnail.TrainingButtonAvailable = thumbnail.MemorialLinkButtonAvailable = value; }

    public event Action? OnTapped;
    public event Action<DraggingType, PointerEvent>? OnDragging;
    public event Action? OnDragOver, OnDrop;

    DraggingType dragged;

    protected override void OnCreated()
    {
        Get<Button>()!.OnOneClick(() => OnTapped?.Invoke());
        thumbnail.GetButton().OnOneClick(() => OnTapped?.Invoke());
    }

    /// <param name="storyId">Some stories require a certain girl at a certain place.</param>
    public void Display(TeamCharacter place, int storyId)
    {
        Show(place.Character, $"{place.battingOrder}");
        positionMark.Position = place.Position;
        bonusLabel.Active = Character != null && Master.SuccessBonus.GetBonusListByStoryId(storyId).Any(bonus => bonus.IsFor(Character));
        var condition = Master.SuccessOrderCondition.GetByStoryIdAndBattingOrder(storyId, place.battingOrder);
        conditionMask.Active = condition != null && condition.profileId != Character?.CharacterProfileId;
        if (condition != null)
            conditionText.Value = Localize.I.Format("SuccessOrderConditionDescription", condition.battingOrder,
                Master.CharacterProfile.Get(condition.profileId)?.FullName);
    }

    public void Show(Character? character, string title)
    {
        Character = character;
        battingOrderText.Value = title;
        (thumbnail.Object.Active, plusButton.Active) = (character != null, character == null);
        if (character != null)
        {
            thumbnail.SetCharacter(character, skinOn: true);
            thumbnail.HidePosition();
        }
        DrawDeckCard(character?.GetSuccessDeckCard());
        var brought = character?.GetSuccessShopCards();
        foreach (var (i, tile) in shopCards.Index())
        {
            var card = brought?.ElementAtOrDefault(i);
            tile.Object.Active = character == null || card != null;
            if (card == null) tile.ShowBack();
            else tile.Show(card);
        }
    }

    public void SetTarget(bool on) => targetFrame.Active = on;

    /// Dims the place while a girl is selected who can't take it.
    public void SetShade(bool on) => shade.Active = on;

    /// Deals one card at a time, alternating with the other places.
    public List<Tween> DealCards(int turn)
    {
        cards.Active = true;
        return [.. shopCards.Select(tile => tile.Object).Prepend(deckCard.Object).Where(card => card.Active).Index()
            .Select(card => card.Item.Rect.Pop(turn + card.Index))];
    }

    // The card is below its owner, so it needs no mark for her.
    void DrawDeckCard(ISuccessPlanningCard? card)
    {
        if (card == null) deckCard.InitCardBack(special: false);
        else deckCard.Init(card, smallCard: false);
        deckCard.HideCategoryLabel();
    }

    public void OnDragStarted(PointerEvent e)
    {
        if (Character == null) return;
        bool byMark = positionMark.Rect.ShareAt(e.PressPosition) is { X: >= 0 and <= 1, Y: >= 0 and <= 1 };
        // Pitchers can't change their position.
        dragged = byMark && positionMark.Position != Position.Index.Pitcher ? DraggingType.Position : DraggingType.Character;
        OnDragging?.Invoke(dragged, e);
    }

    public void OnDragged(PointerEvent e)
    {
        if (dragged != DraggingType.None) OnDragging?.Invoke(dragged, e);
    }

    // Also runs when the window loses the pointer.
    public void OnDragEnded(PointerEvent e)
    {
        dragged = DraggingType.None;
        OnDragOver?.Invoke();
    }

    public void OnDropped(PointerEvent e) => OnDrop?.Invoke();
}
