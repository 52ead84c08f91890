namespace Quorvin.Dialog;

/// The terms of a sale for gems: the goods and the price.
public static class ActOnSpecifiedCommercialTransactionsDialog
{
    public sealed class Argument
    {
        public string amountOfServicesProvided = "";
        public int sellingPrice; // in gems
        public TermOfService? termOfService;
    }

    /// Both times are in Unix seconds.
    public sealed record TermOfService(long startAt, long endAt);

    public static void Open(Argument argument) => LawObservanceDialog.Open(new(
        Localize.I.Get("ActOnSpecifiedCommercialTransactions12_6Title"),
        Localize.I.Format("ActOnSpecifiedCommercialTransactions12_6Description", argument.amountOfServicesProvided, argument.sellingPrice,
            argument.termOfService is { } term
            ? Written(term.startAt) + Localize.I.Get("ActOnSpecifiedCommercialTransactions12_6Range") + Written(term.endAt)
            : Localize.I.Get("ActOnSpecifiedCommercialTransactions12_6NotApplicable"))));

    // Date and time must not be split between two lines.
    static string Written(long time) => TimeUtil.FromUnixTime(time).ToString("yyyy/MM/dd\u00A0HH:mm");
}
