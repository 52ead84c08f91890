using R3;

namespace Quorvin.Dialog;

/// Swallows every tap, unseen, until it is closed by whoever opened it.
public sealed class TutorialTapForbiddenDialog : DialogBase<TutorialTapForbiddenDialog, TutorialTapForbiddenParameter, Unit>
{
    protected override void OnBackEvent() { }

    public override void Show(TutorialTapForbiddenParameter parameter) => this.DrawWith(parameter.Camera, parameter.Layer);

    // The mask comes back whenever a dialog above this one has closed.
    protected override void OnLateFrame() => MaskObject?.Active = false;
}
