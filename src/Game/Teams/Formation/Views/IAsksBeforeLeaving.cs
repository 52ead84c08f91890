namespace Quorvin.Scene.OrderFormation.UI;

/// A view with its own unsaved changes.
public interface IAsksBeforeLeaving
{
    /// True when it asks the player. After her answer it continues by itself.
    bool TryShowModifyWarningDialog(Action afterCheck);
}
