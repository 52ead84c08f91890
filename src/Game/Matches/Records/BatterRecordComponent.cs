/*
 * Adds the batting order and the heroine icon to the player and columns that SetLogRecode of the
 * base class fills in.
 */
using Quorvin.Match.Data;
using Quorvin.Model.Enum;

namespace Quorvin.GUI;

/// A batter's row in the box score.
public sealed class BatterRecordComponent : IndividualRecordComponent
{
    [Layout] readonly Text battingOrder = null!;
    [Layout] readonly SceneObject heroineIcon = null!;

    public void Set(RecordCalculator.Record record, Position.Index place, Condition form, bool showHeroineIcon)
    {
        SetLogRecode(record, place, form);
        // Bench members, and records without a TeamCharacter, get an empty text.
        battingOrder.Value = record.TeamCharacter is { IsBenchMember: false } starter ? $"{starter.battingOrder}" : "";
        heroineIcon.Active = showHeroineIcon;
    }

    /// <summary>
    /// Call this after Set, which writes the same text.
    /// </summary>
    public void OverWriteIndex(int index) => battingOrder.Value = $"{index}";
}
