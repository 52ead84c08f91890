using System.Collections;

namespace Quorvin.GUI;

/// The short banner after saving. It blocks all input.
public sealed class OrderSaveAnimation : Component
{
    const float WaitForSeconds = 1.5f;

    [Layout] readonly Text orderSaveAnimationText = null!;
    [Layout] readonly SceneObject orderSaveRaycastBlocker = null!, orderSaveAnimation = null!;

    public bool IsShown => orderSaveAnimation.Active;

    /// If a banner is already visible, only its text changes.
    public void StartAnimation(string message) => World.Sequences.Run(SaveAnimation(message));

    IEnumerator SaveAnimation(string message)
    {
        if (orderSaveAnimation.Active) yield break;
        orderSaveAnimationText.Value = message;
        orderSaveRaycastBlocker.Active = orderSaveAnimation.Active = true;
        yield return Wait.Seconds(WaitForSeconds);
        orderSaveRaycastBlocker.Active = orderSaveAnimation.Active = false;
    }
}
