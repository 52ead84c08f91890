using Quorvin.Match.Data;

namespace Quorvin.GUI;

/// A pitcher's row in the box score.
public sealed class PitcherRecordComponent : IndividualRecordComponent
{
    public enum PitcherCreditType { Win, Lose, Save, None }

    [Layout] readonly SceneObject winIcon = null!, loseIcon = null!, saveIcon = null!;

    public void Set(RecordCalculator.Record record, Position.Index place, PitcherCreditType credit)
    {
        SetLogRecode(record, place, isOneMatch: true);
        winIcon.Active = credit == PitcherCreditType.Win;
        loseIcon.Active = credit == PitcherCreditType.Lose;
        saveIcon.Active = credit == PitcherCreditType.Save;
    }
}
