/*
 * Keeps a character with her success cards and shows one picture for the chosen mode. SetCharacter
 * accepts null and goes back to Normal, so a mode has to be chosen again after it.
 */
using Quorvin.Model;

namespace Quorvin.GUI;

/// What a list tells about a card instead of her picture.
public sealed class CharacterStatusList : Component
{
    public enum Mode { Normal, Status, SkillGrade, SuccessCard, SuccessShopCard1, SuccessShopCard2 }

    [Layout] readonly Image statusImage = null!;

    readonly Picture?[] sprites = new Picture?[6];
    ICharacter? character;
    SuccessPlanningCard? deckCard;
    List<SuccessPlanningCard>? shopCards;

    public void SetCharacter(ICharacter? character)
    {
        this.character = character;
        deckCard = character?.GetSuccessDeckCard();
        shopCards = character?.GetSuccessShopCards();
        Array.Clear(sprites);
        ChangeModeOnCharacterListScene(Mode.Normal);
    }

    public void ChangeModeOnCharacterListScene(Mode mode)
    {
        statusImage.Picture = GetSprite(mode);
        // Without a picture the image is switched off rather than drawn empty.
        statusImage.Enabled = statusImage.Picture != null;
    }

    public Picture? GetSprite(Mode mode) => null;

    /// <summary>
    /// Steps through the modes in their declared order: SuccessCard leads to SuccessShopCard1,
    /// while the last mode, or a value out of range, leads back to Normal.
    /// </summary>
    public static Mode GetNextStatusMode(Mode statusShowMode) =>
        statusShowMode is >= Mode.Normal and < Mode.SuccessShopCard2 ? statusShowMode + 1 : Mode.Normal;
}
