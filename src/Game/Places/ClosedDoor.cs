namespace Quorvin.GUI;

/// Makes the widget beside it look closed. It says why when the pointer rests on it, and at once when it is pressed.
public sealed class ClosedDoor : Component, IPointerClick
{
    Hint? hint;

    /// Without one, what lies behind it is still being built.
    public ClosedPlace Reason
    {
        get;
        set
        {
            field = value;
            hint?.Words = value.Words;
        }
    } = ClosedPlace.Find(null)!;

    protected override void OnCreated()
    {
        Get<Selectable>()!.Interactable = false;
        hint = Object.GetOrAdd<Hint>();
        hint.Words = Reason.Words;
    }

    public void OnClicked(PointerEvent e) => Reason.Tell(_ => hint?.Show());

    /// The place behind it is there now.
    public void Open()
    {
        Get<Selectable>()!.Interactable = true;
        hint?.Words = "";
        Object.Remove(this);
    }
}
