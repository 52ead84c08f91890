namespace Quorvin.Scene.Stair;

/// What another mode shows at its tab of the steps.
public interface IModeView
{
    /// Each time the tab is chosen. The header's title is the view's own.
    void Show(Context context);
}
