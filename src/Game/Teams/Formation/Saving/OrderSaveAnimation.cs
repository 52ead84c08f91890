using System.Collections;

namespace Quorvin.GUI;

/// The short banner after something was saved. Nothing can be touched meanwhile.
public sealed class OrderSaveAnimation : Component
{
    const float WaitForSeconds = 1.5f;

    [Layout] readonly Text orderSaveAnimationText = null!;
    [Layout] readonly SceneObject orderSaveRaycastBlocker = null!, orderSaveAnimation = null!;

    public bool IsShown => orderSaveAnimation.Active;

    /// A banner that shows already goes on with its own words.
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
