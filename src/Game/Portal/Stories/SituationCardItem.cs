/*
 * Shows one card as a button with its picture, rarity, lock and marks. SituationCards copies it,
 * registers the callback and calls Click to choose a card by code, so that a press and such a
 * choice take the same path. Locked reads the state of lockObject, which SetCharacter sets; a card
 * that never gets that call, such as the joining card, keeps the state from its layout.
 */
using Quorvin.Card;
using Quorvin.Characters;
using Character = Quorvin.Model.Master.Character;

namespace Quorvin.Scene.CharacterPortalDetail;

/// One of a girl's cards, which filters what belongs to it. The player may not own it yet.
public sealed class SituationCardItem : Component
{
    [Layout] readonly Image cardImage = null!;
    [Layout] readonly Button button = null!;
    [Layout] readonly SceneObject lockObject = null!, newObject = null!, selectObject = null!;
    [Layout] readonly RarityPlate? rarityPlate;
    [Layout] readonly Portrait? shadow;

    Action<SituationCardItem>? onOneClick;

    public Character? Character { get; private set; }
    public bool Locked => lockObject.Active;
    public int Rarity => Character?.rarity ?? 0;

    protected override void OnCreated() => button.OnOneClick(Click);

    /// <param name="profileId">The girl whose silhouette is shown on a locked card.</param>
    public void SetCharacter(Character? character, bool isLock, int profileId)
    {
        // Stored first because Rarity reads it below; without a character the rarity is 0.
        Character = character;
        cardImage.Picture = character == null ? null : CardPictures.Of(character, view: CardView.Wide);
        // The plate and the shadow are optional, and their assignments are skipped when they are
        // null.
        rarityPlate?.Object.Active = character != null;
        rarityPlate?.Rarity = (RarityEnum)Rarity;
        lockObject.Active = isLock;
        if (isLock) shadow?.Person = PersonIds.Of(profileId);
    }

    public void Click() => onOneClick?.Invoke(this);

    /// <summary>
    /// Replaces the previous callback instead of adding another.
    /// </summary>
    public void OnOneClick(Action<SituationCardItem> callback) => onOneClick = callback;

    public void SetSelectObjectActive(bool active) => selectObject.Active = active;

    public void SetNewIconActive(bool active) => newObject.Active = active;
}
