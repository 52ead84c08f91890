namespace Quorvin.Scene.Stair;

/// The view that another mode shows on its tab of the steps.
public interface IModeView
{
    /// Called each time the tab is selected. The view sets the title of the header.
    void Show(Context context);
}
