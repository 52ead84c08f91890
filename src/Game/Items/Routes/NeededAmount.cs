namespace Quorvin.GUI;

public static class NeededAmount
{
    /// What is needed: with a tick where there is enough of it, or else behind what there is.
    public static string Write(int owned, int needed) => owned >= needed
        ? $"<color={Code("success.text")}>✓</color> {needed:N0}"
        : $"<color={Code("danger.text")}>{owned:N0}</color>/{needed:N0}";

    static string Code(string colour) => CommonUtil.ConvertToColorCode(Theme.Colour(colour));
}
