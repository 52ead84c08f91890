namespace Quorvin.Scene.OrderFormation.UI;

/// A view that keeps changes of its own.
public interface IAsksBeforeLeaving
{
    /// True when it has asked the player; after the answer it goes on by itself.
    bool TryShowModifyWarningDialog(Action afterCheck);
}
