namespace Quorvin.GUI;

public static class NeededAmount
{
    /// The needed amount: with a check mark when there is enough, or else behind the available amount.
    public static string Write(int owned, int needed) => owned >= needed
        ? $"<color={Code("success.text")}>✓</color> {needed:N0}"
        : $"<color={Code("danger.text")}>{owned:N0}</color>/{needed:N0}";

    static string Code(string color) => CommonUtil.ConvertToColorCode(Theme.Color(color));
}
