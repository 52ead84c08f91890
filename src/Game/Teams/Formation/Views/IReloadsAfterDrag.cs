namespace Quorvin.Scene.OrderFormation.UI;

/// A list that must not change while one of its icons is being dragged.
public interface IReloadsAfterDrag
{
    void ReloadAfterDrag();
}
