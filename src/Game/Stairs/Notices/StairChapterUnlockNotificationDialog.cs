using Quorvin.Scene.Stair;

namespace Quorvin.Dialog;

/// The chapters that have just opened. True when one of them was chosen.
public sealed class StairChapterUnlockNotificationDialog : DialogBase<StairChapterUnlockNotificationDialog, StairMatchChapterBonusListDialog.Argument, bool>
{
    [Layout] readonly ChapterList chapterList = null!;
    [Layout] readonly Button closeButton = null!;

    protected override void OnCreated() => closeButton.OnOneClick(Close);

    public override void Show(StairMatchChapterBonusListDialog.Argument argument) => chapterList.ShowNew(argument, () => Close(true));
}
