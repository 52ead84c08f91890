using System.Numerics;

namespace Quorvin.Engine;

/// What the window has heard since the last frame. It reaches the game at the start of the next one.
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

    /// Steps of the wheel, upwards and to the right.
    public void Turn(float steps, float right = 0) => Add(() => pointer.Turn(steps, right));

    public void Type(string text) => Add(() => focus.Typing?.OnTyped(text));

    /// Text that an input method is still putting together.
    public void Compose(string text) => Add(() => focus.Typing?.OnComposing(text));

    /// A held key comes again and again. Arrows lead on then, but nobody agrees twice.
    public void PressKey(Key key, bool shift = false, bool command = false) => Add(() =>
    {
        (keys.Shift, keys.Command) = (shift, command);
        if (focus.Takes(key)) return;       // so that Escape leaves a field and not the dialog around it
        bool repeated = keys.Held(key);
        keys.Press(key);
        if (!repeated || key is not (Key.Enter or Key.Space)) focus.OnKey(key);
    });

    public void LiftKey(Key key) => Add(() => keys.Lift(key));

    /// The window no longer hears of keys and buttons: what was held counts as let go, and what was dragged goes nowhere.
    public void LoseFocus()
    {
        Add(keys.LiftAll);
        Add(pointer.Cancel);
    }

    void Add(Action act) => waiting.Enqueue((act, false));

    // The pointer goes down or up once a frame at most, so that whoever looks at it every frame sees the fastest click.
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
