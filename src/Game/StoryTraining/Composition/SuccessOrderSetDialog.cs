using Quorvin.Success;

namespace Quorvin.Dialog;

/// The line-ups that are kept for a story. The answer is the one to be used.
public sealed class SuccessOrderSetDialog : DialogBase<SuccessOrderSetDialog, SuccessMyOrder, SuccessOrder>
{
    [Layout] readonly SceneObject setOrigin = null!, sets = null!;
    [Layout] readonly Button closeButton = null!;

    public override void Load() => closeButton.OnOneClick(OnBackEvent);

    public override void Show(SuccessMyOrder order)
    {
        for (int number = 1; number <= SuccessOrderRegistration.OrderMax; number++)
        {
            var set = setOrigin.Copy<SuccessOrderTemplate>(sets);
            set.Show(order, number);
            set.OnSelectEvent += Close;
        }
    }
}
