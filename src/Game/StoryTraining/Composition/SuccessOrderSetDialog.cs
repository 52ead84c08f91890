/*
 * Makes a row for each set from 1 to OrderMax out of setOrigin, and closes with the line-up that a
 * row hands over in OnSelectEvent.
 */
using Quorvin.Success;

namespace Quorvin.Dialog;

/// The saved line-ups for a story. Answers with the selected one.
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
            // The row reads its own set from storage; the order goes along as what its save button
            // would store.
            set.Show(order, number);
            set.OnSelectEvent += Close;
        }
    }
}
