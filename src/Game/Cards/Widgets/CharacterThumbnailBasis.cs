/*
 * Dresses a card from a character and her master data. SetCharacter passes the border and
 * awakening mark to SetRarity, the picture to UpdateCharacterImage, and sets the rest on the
 * nested MemberCard. The other two can also be called alone, to show a different rarity or to
 * refresh the picture.
 */
using Quorvin.Tutorial;

namespace Quorvin.GUI;

/// Fills a card with a girl's picture, rarity, element and position. A layout may leave out any part.
public sealed class CharacterThumbnailBasis : Component
{
    [Layout] readonly Image? characterImage;
    [Layout] readonly CharacterImageType characterImageType;

    /// The number of her awakenings.
    [Layout] readonly Image? evolutionImage;

    /// The highest rarity has its own border.
    [Layout] readonly Image? outerFrameImage;

    const int PlainFrame = 0, FrameOfUr = 15, FrameOfFame = 16;

    /// <summary>
    /// Remembered from the last SetCharacter, because UpdateCharacterImage has no parameter for it.
    /// </summary>
    bool skinOn;

    /// In the first match the cards show no rarity, because it is explained later.
    static bool IsFirstMatch => !TutorialData.GetTutorialFinished() && TutorialData.GetTutorialProgressEnum() < TutorialProgress.MatchPartACompleted;

    MemberCard Card => field ??= Object.InChildren<MemberCard>(inactive: true)!;

    public void SetCharacter(ICharacter? character, bool skinOn)
    {
        // Without master data nothing changes, so the card goes on showing the previous girl.
        if (character?.CharacterMaster is not { } master) return;
        this.skinOn = skinOn;
        SetRarity(master.Rarity, character.IsHallOfFame, character);
        UpdateCharacterImage(character);
        (Card.Element, Card.Breaks) = (master.Element, character.Excesses.Count());
        // Material that can be combined gets LevelUp, other material gets Sell, and null means
        // that the card isn't material.
        Card.Material = master.IsMaterial() ? master.IsCombine() ? Position.StuffIndex.LevelUp : Position.StuffIndex.Sell : null;
        Card.Position = master.MarkedPosition;
    }

    /// Shows her with another rarity than her own.
    public void SetRarity(RarityEnum rarity, bool isHallOfFame, ICharacter baseCharacter)
    {
        // This replaces the parameter, so SetEvolution sees N as well and its UR and SSR colors
        // can't apply.
        if (IsFirstMatch) rarity = RarityEnum.N;
        (Card.Rarity, Card.HallOfFame) = (rarity, isHallOfFame);
        SetEvolution(rarity, isHallOfFame, baseCharacter);
        // The border follows the character's own rarity, not the one passed in: an SSR shown as UR
        // keeps frame 0, while a UR gets 15. Hall of fame comes before both with 16.
        int frame = isHallOfFame ? FrameOfFame : baseCharacter.Rarity > RarityEnum.SSR ? FrameOfUr : PlainFrame;
        outerFrameImage?.Picture = Picture.Find($"ui/parts/suits-{frame}");
    }

    void SetEvolution(RarityEnum rarity, bool isHallOfFame, ICharacter character)
    {
        if (evolutionImage == null) return;
        // The first match wins, and null hides the mark. Sky needs both the passed rarity and her
        // master card to be SSR; an SSR without a UR form falls through to the IsAwaked check.
        string? color = isHallOfFame ? "white"
            : rarity > RarityEnum.SSR ? "accent.500"
            : rarity == RarityEnum.SSR && CanBecomeUR(character) ? "sky.500"
            : character.IsAwaked() ? "white"
            : null;
        evolutionImage.Object.Active = color != null;
        if (color != null) evolutionImage.Color = Theme.Color(color);
    }

    public static bool CanBecomeUR(ICharacter character) =>
        character.CharacterMaster is { Rarity: RarityEnum.SSR } card && Master.Awakening.GetByBaseCharacterId(card.id) != null;

    /// Updates only her picture, with the last settings.
    public void UpdateCharacterImage(ICharacter character)
    {
        var uniform = character.Uniform;
        // When there is no image or no card to take the look from, the old picture stays.
        if (characterImage == null || (skinOn ? character.SkinCharacter : character.OwnCard()) is not { } look) return;
        characterImage.Picture = characterImageType switch
        {
            CharacterImageType.Large => look.GetCharacterListSprite(uniform),
            CharacterImageType.Small => look.GetCharacterListSquareSprite(uniform),
            CharacterImageType.Face => look.GetFaceSprite(uniform),
            _ => look.GetCharacterListSquareSdSprite(uniform),
        };
    }

    public Image? GetCharacterImage() => characterImage;
}
