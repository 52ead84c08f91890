/*
 * Looks up a rating in the pitcher or fielder values, depending on the position, and shows it as a
 * mark.
 */
namespace Quorvin.GUI;

/// How well somebody plays one position.
public sealed class PositionSuitability : Component
{
    [Layout] readonly SuitabilityMark suitabilityImage = null!;

    public void Set(ICharacter character, Position.Index position)
    {
        if (character.IsPitcher() && Position.PitcherIndices.Contains(position))
            Show(character.PitcherStatus?.suitability.GetSuitabilityByPositionIndex(position));
        else if (Position.FielderIndices.Contains(position)) Show(character.FielderStatus?.suitability[position]);
        else Show(null);
    }

    /// <summary>
    /// A missing rating becomes 0. Ratings are cast directly, so the enum's numbers must match
    /// them.
    /// </summary>
    void Show(int? suitability) => suitabilityImage.Suitability = (PositionSuitabilityEnum)(suitability ?? 0);
}
