using R3;

namespace Quorvin.Dialog;

/// Asks before the game ends, and says what tomorrow brings.
public sealed class GoodbyeDialog : QuestionDialog<GoodbyeDialog, Unit>
{
    [Layout] readonly TomorrowNote tomorrow = null!;

    public override void Show() => tomorrow.Show();
}
