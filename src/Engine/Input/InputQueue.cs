using System.Numerics;

namespace Quorvin.Engine;

/// The input of the window since the last frame. The game receives it at the start of the next one.
public sealed class InputQueue(Pointer pointer, Keys keys, Focus focus)
{
    readonly Queue<(Action Act, bool IsButton)> waiting = new();

    public void Move(Vector2 to) => Add(() => pointer.Move(to));
    public void Press(bool shift = false) => waiting.Enqueue((() =>
    {
        keys.Shift = shift;
        pointer.Press();
    }, true));

    public void Lift() => waiting.Enqueue((pointer.Lift, true));

    /// Steps of the mouse wheel, upwards and to the right.
    public void Turn(float steps, float right = 0) => Add(() => pointer.Turn(steps, right));

    public void Type(string text) => Add(() => focus.Typing?.OnTyped(text));

    /// Text that an input method is still composing.
    public void Compose(string text) => Add(() => focus.Typing?.OnComposing(text));

    /// A held key repeats. Arrows then move on, but Enter isn't repeated.
    public void PressKey(Key key, bool shift = false, bool command = false) => Add(() =>
    {
        (keys.Shift, keys.Command) = (shift, command);
        if (focus.Takes(key)) return;       // so that Escape leaves the text field and not the dialog around it
        bool repeated = keys.Held(key);
        keys.Press(key);
        if (!repeated || key is not (Key.Enter or Key.Space)) focus.OnKey(key);
    });

    public void LiftKey(Key key) => Add(() => keys.Lift(key));

    /// The window no longer receives keys and buttons: all are released, and a drag is canceled.
    public void LoseFocus()
    {
        Add(keys.LiftAll);
        Add(pointer.Cancel);
    }

    void Add(Action act) => waiting.Enqueue((act, false));

    // Only one press or release in each frame, so that even the fastest click is visible in some frame.
    internal void Deliver()
    {
        keys.BeginFrame();
        pointer.LookUnder(resting: true);
        bool button = false;
        while (waiting.TryPeek(out var next) && !(button && next.IsButton))
        {
            button |= next.IsButton;
            waiting.Dequeue();
            try { next.Act(); }
            catch (Exception e) { World.Current.Report(e); }
        }
    }
}
