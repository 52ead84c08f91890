namespace Quorvin.Scene.OrderFormation.Helper;

public static class ErrorDialogHelper
{
    /// Checked before the request: there must be nine starters with a pitcher.
    public static void OpenSaveErrorNotFillErrorDialog()
    {
        AudioManager.I.PlaySe(Sound.Refusal);
        OkCancelDialog.Open(new()
        {
            title = Localize.I.Get("OrderSaveErrorTitle"),
            description = Localize.I.Get("OrderSaveErrorNotFillBody"),
            okButton = null,
            cancelButton = OkCancelDialog.ButtonParameter.Close(),
        });
    }
}
