using R3;

namespace Quorvin.Dialog;

/// Asks before the game closes, and names tomorrow's rewards.
public sealed class GoodbyeDialog : QuestionDialog<GoodbyeDialog, Unit>
{
    [Layout] readonly TomorrowNote tomorrow = null!;

    public override void Show() => tomorrow.Show();
}
