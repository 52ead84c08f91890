/*
 * Switches on the animation, hides the mask if there is one, and closes the dialog after
 * autoCloseTime seconds, so the player doesn't have to press anything.
 */
using System.Collections;
using R3;

namespace Quorvin.Dialog;

/// Announces a common skill. It closes by itself.
public sealed class SkillSelectionAcceptDialog : DialogBase<SkillSelectionAcceptDialog, int, Unit>
{
    [Layout] readonly SceneObject normalAnimation = null!;
    [Layout] readonly float autoCloseTime = 1.5f;

    public override void Show()
    {
        normalAnimation.Active = true;
        MaskObject?.Active = false;
        Run(CloseSoon());
    }

    IEnumerator CloseSoon()
    {
        yield return Wait.Seconds(autoCloseTime);
        Close();
    }
}
