namespace Quorvin.Scene.OrderFormation.Helper;

public static class ErrorDialogHelper
{
    /// Nine starters with a pitcher on the mound are needed before the server is asked.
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
