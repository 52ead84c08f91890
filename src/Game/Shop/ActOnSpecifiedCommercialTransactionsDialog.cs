namespace Quorvin.Dialog;

/// What the law wants buyers to be told.
public sealed class ActOnSpecifiedCommercialTransactionsDialog
    : DialogBase<ActOnSpecifiedCommercialTransactionsDialog, ActOnSpecifiedCommercialTransactionsDialog.Argument>
{
    public sealed class Argument
    {
        public string amountOfServicesProvided = "";
        public int sellingPrice;
    }
}
