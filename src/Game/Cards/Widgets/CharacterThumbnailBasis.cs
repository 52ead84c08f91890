namespace Quorvin.GUI;

/// Fills a card with somebody: what she looks like, her rarity, element and position. A layout may leave out any part.
public sealed class CharacterThumbnailBasis : Component
{
    [Layout] readonly Image? characterImage;
    [Layout] readonly CharacterImageType characterImageType;

    /// How far she has awakened.
    [Layout] readonly Image? evolutionImage;

    /// Lights up for each of the places that suit her, if there are more than her position tells.
    [Layout] readonly Image? outerFrameImage;

    const int FrameOfUr = 15, FrameOfFame = 16;

    bool skinOn;

    MemberCard Card => field ??= Object.InChildren<MemberCard>(inactive: true)!;

    public void SetCharacter(ICharacter? character, bool skinOn)
    {
        if (character?.CharacterMaster is not { } master) return;
        this.skinOn = skinOn;
        SetRarity(master.Rarity, character.IsHallOfFame, character);
        UpdateCharacterImage(character);
        (Card.Element, Card.Breaks) = (master.Element, character.Excesses.Count());
        Card.Material = master.IsMaterial() ? master.IsCombine() ? Position.StuffIndex.LevelUp : Position.StuffIndex.Sell : null;
        Card.Position = (Position.Index)master.thumbnailPrimaryPosition;
    }

    /// Shows her in a rarity that she may not have.
    public void SetRarity(RarityEnum rarity, bool isHallOfFame, ICharacter baseCharacter)
    {
        (Card.Rarity, Card.HallOfFame) = (rarity, isHallOfFame);
        SetEvolution(rarity, isHallOfFame, baseCharacter);
        int frame = isHallOfFame ? FrameOfFame : baseCharacter.Rarity > RarityEnum.SSR ? FrameOfUr : LitPlacesOf(baseCharacter);
        outerFrameImage?.Picture = Picture.Find($"ui/parts/suits-{frame}");
    }

    /// A bit for each light on her frame: mound, plate, infield, outfield. None where her position says it all.
    public static int LitPlacesOf(ICharacter character)
    {
        if (character.Rarity > RarityEnum.SSR || character.CharacterMaster?.IsMaterial() != false || character.IsPitcher()
            || character.FielderStatus?.suitability is not { } suits) return 0;
        int places = (suits.catcher > 0 ? 2 : 0) + (suits.first + suits.second + suits.third + suits.shortstop > 0 ? 4 : 0)
            + (suits.left + suits.center + suits.right > 0 ? 8 : 0);
        return int.PopCount(places) > 1 ? places : 0;
    }

    void SetEvolution(RarityEnum rarity, bool isHallOfFame, ICharacter character)
    {
        if (evolutionImage == null) return;
        string? colour = isHallOfFame ? "white"
            : rarity > RarityEnum.SSR ? "accent.500"
            : rarity == RarityEnum.SSR && CanBecomeUR(character) ? "sky.500"
            : character.IsAwaked() ? "white"
            : null;
        evolutionImage.Object.Active = colour != null;
        if (colour != null) evolutionImage.Colour = Theme.Colour(colour);
    }

    public static bool CanBecomeUR(ICharacter character) =>
        character.CharacterMaster is { Rarity: RarityEnum.SSR } card && Master.Awakening.GetByBaseCharacterId(card.id) != null;

    /// Only the picture of her, as she was asked for last.
    public void UpdateCharacterImage(ICharacter character)
    {
        var uniform = character.Uniform;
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
