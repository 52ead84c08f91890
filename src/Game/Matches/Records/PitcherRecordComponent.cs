/*
 * Passes the record, place and condition to the base class, then turns on the icon that matches
 * the credit. At most one icon is on, and None turns off all three, which also clears a reused
 * row.
 */
using Quorvin.Match.Data;
using Quorvin.Model.Enum;

namespace Quorvin.GUI;

/// A pitcher's row in the box score.
public sealed class PitcherRecordComponent : IndividualRecordComponent
{
    public enum PitcherCreditType { Win, Lose, Save, None }

    [Layout] readonly SceneObject winIcon = null!, loseIcon = null!, saveIcon = null!;

    public void Set(RecordCalculator.Record record, Position.Index place, Condition form, PitcherCreditType credit)
    {
        SetLogRecode(record, place, form);
        winIcon.Active = credit == PitcherCreditType.Win;
        loseIcon.Active = credit == PitcherCreditType.Lose;
        saveIcon.Active = credit == PitcherCreditType.Save;
    }
}
