using Quorvin.Success;
using R3;

namespace Quorvin.Dialog;

/// Whom a training story rewards.
public sealed class SuccessBonusListDialog : DialogBase<SuccessBonusListDialog, int, Unit>
{
    [Layout] readonly SceneObject itemOrigin = null!, memberItems = null!;
    [Layout] readonly Button closeButton = null!;

    public override void Load() => closeButton.OnOneClick(OnBackEvent);

    public override void Show(int storyId)
    {
        foreach (var bonus in Master.SuccessBonus.GetBonusListByStoryId(storyId)) itemOrigin.Copy<SuccessBonusItem>(memberItems).Show(bonus);
    }
}
