using R3;

namespace Quorvin.Dialog;

/// Blocks all taps invisibly, until the code that opened it closes it.
public sealed class TutorialTapForbiddenDialog : DialogBase<TutorialTapForbiddenDialog, TutorialTapForbiddenParameter, Unit>
{
    protected override void OnBackEvent() { }

    public override void Show(TutorialTapForbiddenParameter parameter) => this.DrawWith(parameter.Camera, parameter.Layer);

    // The mask is activated again whenever a dialog above this one closes.
    protected override void OnLateFrame() => MaskObject?.Active = false;
}
