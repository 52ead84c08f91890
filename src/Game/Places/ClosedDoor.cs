namespace Quorvin.GUI;

/// Makes the widget beside it look closed. It says so when the pointer rests on it, and at once when it is pressed.
public sealed class ClosedDoor : Component, IPointerClick
{
    const string WordsKey = "NotOpenYet";

    Hint? hint;

    protected override void OnCreated()
    {
        Get<Selectable>()!.Interactable = false;
        hint = Object.GetOrAdd<Hint>();
        hint.WordsKey = WordsKey;
    }

    public void OnClicked(PointerEvent e) => hint?.Show();

    /// The place behind it is there now.
    public void Open()
    {
        Get<Selectable>()!.Interactable = true;
        hint?.WordsKey = "";
        Object.Remove(this);
    }
}
