namespace Quorvin.SuccessCardGame.UI;

/// Formats months: as numbers in Japanese, as names in English.
static class SuccessMonthText
{
    public static string Long(int month) => Localize.I.Format("SuccessMonth", Of(month));
    public static string Short(int month) => Localize.I.Format("SuccessMonthShort", Of(month));

    static DateTime Of(int month) => new(2024, month, 1);
}
