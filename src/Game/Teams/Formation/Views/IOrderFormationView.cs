namespace Quorvin.Scene.OrderFormation.UI;

/// A part of the line-up's screen. At each change every view hears <see cref="Enter"/> or <see cref="Exit"/>, also when it stays as it is.
public interface IOrderFormationView : ILiving
{
    void Enter();
    void Exit();

    /// Who is really entered and left; null for nobody.
    IOrderFormationView? GetViewInstance() => this;

    /// Shows the line-up as it is now.
    void Reload();
}
