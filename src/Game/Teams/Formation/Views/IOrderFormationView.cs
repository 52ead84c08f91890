namespace Quorvin.Scene.OrderFormation.UI;

/// A part of the line-up screen. At each change, <see cref="Enter"/> or <see cref="Exit"/> is called on every view, even if it was already in that state.
public interface IOrderFormationView : ILiving
{
    void Enter();
    void Exit();

    /// The view on which they are called; null for none.
    IOrderFormationView? GetViewInstance() => this;

    /// Updates the view from the current line-up.
    void Reload();
}
