/*
 * Shows a card's point adjustment in a tournament as a signed number with an arrow. A card without
 * a row counts as 0, and 0 hides the whole display.
 */
using System.Numerics;
using Quorvin.Model.Master;

namespace Quorvin.GUI.Competition;

/// How much a card adds to or subtracts from the tournament points.
public sealed class CompetitionPointAdjustDisplay : Component
{
    [Layout] readonly Text pointText = null!;
    [Layout] readonly Rect arrowTransform = null!;

    public void Set(int characterId, int competitionId) =>
        Set(Master.CompetitionPointAdjustmentCharacter.GetPointAdjustById(competitionId).FirstOrDefault(row => row.characterId == characterId));

    public void Set(CompetitionPointAdjustmentCharacter? data)
    {
        int point = data?.point ?? 0;
        Object.Active = point != 0;
        pointText.Value = $"{point:+0;-0;0}";
        // A negative height turns the arrow upside down: it stays as drawn for +3 and is flipped
        // for -3.
        arrowTransform.Scale = new Vector2(1, point < 0 ? -1 : 1);
    }
}
