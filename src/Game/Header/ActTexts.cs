namespace Quorvin.GUI;

/// The common code of all widgets that show stamina.
static class ActTexts
{
    /// The value that they watch.
    public static (int Now, int Max)? Act => Player.User.User is { } user ? (user.CurrentAct, user.actMax) : null;

    public static void Show((int Now, int Max)? act, Text? value, Gauge? bar)
    {
        if (act is not var (now, max)) return;
        value?.Value = Localize.I.Format("ActFormat", now, max);
        bar?.Value = max > 0 ? (float)now / max : 0;
    }
}
