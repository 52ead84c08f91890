/*
 * Shows one of several status pages in a single image, where Normal stands for no image.
 * SetCharacter stores the data and forgets the old pictures, and ChangeModeOnCharacterListScene
 * picks a page. GetSprite draws that page through CharacterSpriteGenerator and keeps it under its
 * mode's index.
 */
namespace Quorvin.GUI;

/// Status values that a list shows instead of a girl's picture.
public sealed class CharacterStatusList : Component
{
    public enum Mode { Normal, Status, SkillGrade, SuccessCard, SuccessShopCard1, SuccessShopCard2 }

    [Layout] readonly Image statusImage = null!;

    /// <summary>
    /// One slot for each Mode, indexed by its value, so a new mode needs a longer array.
    /// </summary>
    readonly Picture?[] sprites = new Picture?[6];
    ICharacter? character;
    SuccessPlanningCard? deckCard;
    List<SuccessPlanningCard>? shopCards;
    Mode shown;

    public void SetCharacter(ICharacter? character)
    {
        this.character = character;
        deckCard = character?.GetSuccessDeckCard();
        shopCards = character?.GetSuccessShopCards();
        Array.Clear(sprites);
        ChangeModeOnCharacterListScene(Mode.Normal);
    }

    // Practice cards are drawn in a later frame.
    protected override void OnFrame()
    {
        // Only the shown page is checked; a hidden one waits until it is shown. A picture whose
        // Missing is null doesn't match and stays.
        if (sprites[(int)shown] is not { Missing.IsCompleted: true }) return;
        // GetSprite returns a filled slot as it is, so only an empty one is drawn again.
        sprites[(int)shown] = null;
        ChangeModeOnCharacterListScene(shown);
    }

    public void ChangeModeOnCharacterListScene(Mode mode)
    {
        shown = mode;
        statusImage.Picture = GetSprite(mode);
        statusImage.Enabled = statusImage.Picture != null;
    }

    /// Created on first use.
    public Picture? GetSprite(Mode mode) => sprites[(int)mode] ??= mode switch
    {
        Mode.Status when character != null => CharacterSpriteGenerator.I.GetStatusSprite(character),
        Mode.SkillGrade when character != null => CharacterSpriteGenerator.I.GetStoryEvaluationSprite(character),
        Mode.SuccessCard => CharacterSpriteGenerator.I.GetSuccessCardSprite(deckCard, isShopCard: false),
        Mode.SuccessShopCard1 or Mode.SuccessShopCard2 when shopCards != null =>
            CharacterSpriteGenerator.I.GetSuccessCardSprite(shopCards.ElementAtOrDefault(mode - Mode.SuccessShopCard1), isShopCard: true),
        _ => null,
    };

    /// <summary>
    /// SkillGrade leads to SuccessCard, for example, while the last mode and undefined values lead
    /// back to Normal.
    /// </summary>
    public static Mode GetNextStatusMode(Mode statusShowMode) =>
        statusShowMode is >= Mode.Normal and < Mode.SuccessShopCard2 ? statusShowMode + 1 : Mode.Normal;
}
