namespace Quorvin.GUI;

/// What all the gadgets with stamina do alike.
static class ActTexts
{
    public static void Show(Text? value, Gauge? bar)
    {
        if (Player.User.User is not { } user) return;
        value?.Value = Localize.I.Format("ActFormat", user.CurrentAct, user.actMax);
        bar?.Value = user.actMax > 0 ? (float)user.CurrentAct / user.actMax : 0;
    }
}
