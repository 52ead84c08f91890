namespace Quorvin.Engine;

/// Shows the state of the <see cref="Selectable"/> on its object.
public interface IShowsLook
{
    void Show(Look look);
}
