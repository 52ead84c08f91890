using System.Numerics;
using Quorvin.Success;

namespace Quorvin.SuccessCardGame.UI;

/// A card in the player's hand.
public sealed class ChoiceSuccessCard : SuccessCardImage
{
    const int MoveUpDistance = 50, LastCalmDay = 3, FirstVoice = 21, LastVoice = 22;
    const float MoveUpSpeed = 0.15f;

    [Layout] readonly Button touchButton = null!;
    [Layout] readonly Rect? deck;
    [Layout] readonly SceneObject selectedFrame = null!, sameFrame = null!, hologram = null!, levelLabel = null!, apart = null!, suggestion = null!;
    [Layout] readonly SuccessCountdownAnimationController countdown = null!;
    [Layout] readonly Text level = null!, whyApart = null!;

    Action<ChoiceSuccessCard>? onClickAction;
    Group group = null!;
    Vector2 place;
    float lean;

    public int Index { get; private set; }
    public bool IsSelected { get; set; }

    CardDescriptionActivator Description => touchButton.Get<CardDescriptionActivator>()!;

    /// The card can't be added to the selection, and shows the reason.
    public bool IsApart => apart.Active;

    /// The card doesn't move.
    public bool PositionFixed { get; private set; } = true;

    protected override void OnCreated()
    {
        (place, lean) = (Rect.Position, Rect.Rotation);
        group = Object.GetOrAdd<Group>();
        touchButton.OnClick(Tap);
        Description.Available = () => !IsSelected;      // a selected card is explained above the hand
    }

    /// <param name="onClickAction">Runs at every tap.</param>
    public void Init(ISuccessPlanningCard model, int index, Action<ChoiceSuccessCard> onClickAction)
    {
        bool stays = Object.Active && Model?.Id == model.Id && Model.RootCategory == model.RootCategory;
        if (stays)
        {
            Model = model; // the previous model may be a copy, whose days no longer change
            IsSelected = false;
            UpdateCard();
            return;
        }
        Object.Active = true;
        Init(model, smallCard: false);
        HideCategoryLabel();        // here it doesn't matter who has brought it
        (Index, IsSelected, this.onClickAction) = (index, false, onClickAction);
        hologram.Active = model.Rarity > (int)RarityEnum.SR;
        levelLabel.Active = model.SpecialPracticeCard;
        level.Value = $"{model.Level}";
        selectedFrame.Active = sameFrame.Active = apart.Active = suggestion.Active = false;
        UpdateCountdown();
        Object.KillTweens();
        (Rect.Position, Rect.Rotation) = (place, lean);
        if (stays) PositionFixed = true;
        else BeDealed();
    }

    public void HideCard()
    {
        Object.Active = false;
        PositionFixed = true;
    }

    /// Updates the card after a change of the selection.
    public void UpdateCard()
    {
        selectedFrame.Active = IsSelected;
        PositionFixed = false;
        Object.KillTweens();
        (group.Alpha, Rect.Scale) = (1, Vector2.One);
        Rect.RotateTo(IsSelected ? 0 : lean, MoveUpSpeed);
        Rect.MoveTo(IsSelected ? place + new Vector2(0, MoveUpDistance) : place, MoveUpSpeed).Then(() => PositionFixed = true);
        UpdateCountdown();
    }

    /// The card can be added to the selection.
    public void SetSameFrame(bool flag) => sameFrame.Active = flag && !IsSelected;

    /// The card is one of today's suggestions.
    public void SetSuggested(bool flag) => suggestion.Active = flag;

    /// <param name="why">The reason why it can't be added to the selection; empty when it can, or when there is no selection.</param>
    public void SetApart(string why) => (apart.Active, whyApart.Value) = (why != "", why);

    void UpdateCountdown()
    {
        bool counts = Model is { BombCard: true } or { TrialCard: true };
        countdown.Object.Active = counts;
        if (counts) countdown.Show(Model!.BombCard, Model.CurrentLifetime, danger: Model.CurrentLifetime < LastCalmDay);
    }

    void BeDealed()
    {
        PositionFixed = false;
        if (deck != null) Rect.ScreenPosition = deck.ScreenPosition;
        (Rect.Scale, group.Alpha) = (new(0.5f), 0);
        float wait = 0.05f * Index;
        Rect.MoveTo(place, MoveUpSpeed).Delay(wait).Then(() => PositionFixed = true);
        Rect.ScaleTo(1, MoveUpSpeed).Delay(wait);
        group.FadeTo(1, MoveUpSpeed).Delay(wait);
        AudioManager.I.PlaySe(Sound.CardDrawn);
    }

    void Tap()
    {
        if (Model == null) return;
        Description.Hide();
        onClickAction?.Invoke(this);
        if (Model.SpecialPracticeCard && IsSelected && Master.Character.Get(Model.Id) is { } girl)
            AudioManager.I.PlayVoiceCard(girl.soundId, $"voice_{World.Random.Next(FirstVoice, LastVoice + 1):D3}");
        AudioManager.I.PlaySe(Sound.CardTouched);
    }
}
