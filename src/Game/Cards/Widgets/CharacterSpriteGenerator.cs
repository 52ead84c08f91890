/*
 * Fills a status layout with a card's values and records it as a picture, using one shared copy of
 * the layout. The getters choose the part that suits the card and pass it to Take, which switches
 * it on, fills it, records it and switches it off. The same parts are refilled for the next card,
 * so a fill must not start another Take on the same part.
 */
namespace Quorvin.GUI;

/// Draws the status values of a card into one picture, so that each cell only has to draw an image.
public sealed class CharacterSpriteGenerator : Component
{
    const string Path = "CharacterList/CharacterSpriteGenerator";

    static readonly PerWorld<CharacterSpriteGenerator?> Instance = new(() => null);

    [Layout] readonly FielderStatusList fielderStatusListLarge = null!;
    [Layout] readonly PitcherStatusList pitcherStatusListLarge = null!;
    [Layout] readonly SkillGradeStatusList skillGradeStatusSprite = null!;
    [Layout] readonly SuccessCardStatusList successCardStatusList = null!;

    Picture? emptyDeckCardSprite, emptyShopCardSprite;

    /// <summary>
    /// The copy is made on first access, and again when the old one is no longer alive.
    /// </summary>
    public static CharacterSpriteGenerator I =>
        Instance.Value.Alive() ? Instance.Value : Instance.Value = Layouts.Get(Path).Copy<CharacterSpriteGenerator>();

    public Picture GetStatusSprite(ICharacter character)
    {
        // From UR up the role comes from the UR origin of her master card; if either is missing,
        // the comparison gives false and the fielder list is used.
        bool pitches = character.Rarity < RarityEnum.UR ? character.IsPitcher() : character.CharacterMaster?.GetUrOrigin()?.IsPitcher() == true;
        return pitches
            ? Take(pitcherStatusListLarge, list => list.SetCharacter(character))
            : Take(fielderStatusListLarge, list => list.SetCharacter(character));
    }

    public Picture GetStoryEvaluationSprite(ICharacter character) => Take(skillGradeStatusSprite, list =>
    {
        list.SetCharacter(character);
        list.SetSkillIndicatorList(character);
    });

    public Picture GetSuccessCardSprite(SuccessPlanningCard? card, bool isShopCard)
    {
        if (card != null) return Take(successCardStatusList, list => list.SetCard(card, isShopCard));
        // An empty slot looks the same for everyone, so one picture for each kind is drawn once
        // and reused.
        return isShopCard
            ? emptyShopCardSprite ??= Take(successCardStatusList, list => list.SetCard(null, isShopCard: true))
            : emptyDeckCardSprite ??= Take(successCardStatusList, list => list.SetCard(null, isShopCard: false));
    }

    // The part is active only while its picture is taken.
    Picture Take<T>(T part, Action<T> fill) where T : Component
    {
        Object.Active = part.Object.Active = true;
        try
        {
            fill(part);
            return Renderer.Record(part.Object);
        }
        finally { Object.Active = part.Object.Active = false; }
    }
}
