using Quorvin.Match.Data;

namespace Quorvin.GUI;

/// A batter's row in the box score.
public sealed class BatterRecordComponent : IndividualRecordComponent
{
    [Layout] readonly Text battingOrder = null!;
    [Layout] readonly SceneObject heroineIcon = null!;

    public void Set(RecordCalculator.Record record, Position.Index place, bool showHeroineIcon)
    {
        SetLogRecode(record, place, isOneMatch: true);
        battingOrder.Value = record.TeamCharacter is { IsBenchMember: false } starter ? $"{starter.battingOrder}" : "";
        heroineIcon.Active = showHeroineIcon;
    }

    public void OverWriteIndex(int index) => battingOrder.Value = $"{index}";
}
