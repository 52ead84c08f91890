using Quorvin.Model.OrivelleStairs;

namespace Quorvin.Dialog;

/// The chapters that give a bonus now.
public sealed class StairMatchChapterBonusListDialog : DialogBase<StairMatchChapterBonusListDialog, StairMatchChapterBonusListDialog.Argument, bool>
{
    public sealed record Argument(List<Chapter> Chapters, Dictionary<uint, ChapterDetail> ChapterDetails, Action<uint> OnItemClicked);
}
