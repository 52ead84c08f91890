/*
 * Rebuilds its rows on each call of Set: the old ones are destroyed, then one template is copied
 * per position and given that position and its suitability.
 */
namespace Quorvin.Match.Game.Ui;

using Quorvin.GUI;
using Quorvin.Model;

/// Every position with how well somebody plays it.
public sealed class SuitabilityList : Component
{
    [Layout] readonly SceneObject entry = null!;

    public void Set(ICharacter? character)
    {
        Object.DestroyChildren();
        bool pitches = character?.IsPitcher() == true;
        // Null lists the fielder positions, all with suitability 0. For pitchers, the first index
        // is left out.
        foreach (var position in pitches ? Position.PitcherIndices[1..] : Position.FielderIndices)
        {
            var shown = entry.Copy(Object);
            shown.InChildren<PositionMark>()!.Position = position;
            shown.InChildren<SuitabilityMark>()!.Suitability = (PositionSuitabilityEnum)(pitches
                ? character!.PitcherStatus?.suitability.GetSuitabilityByPositionIndex(position) ?? 0
                : character?.FielderStatus?.suitability[position] ?? 0);
        }
    }
}
