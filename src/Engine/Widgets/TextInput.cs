using System.Numerics;
using R3;

namespace Quorvin.Engine;

/// A text field with selection, clipboard and support for the system's input methods.
public class TextInput : Selectable, ITyping, IPointerDrag
{
    const float Blink = 1, Margin = 2;

    // Presses this close to each other in time and position belong together.
    const float Soon = 0.4f, Near = 6;

    readonly Subject<string> changes = new(), submits = new();
    string composing = "";
    int mark, anchor;       // the selection is between them
    double written;         // the caret doesn't blink while the player writes
    bool selecting;
    (int Times, Vector2 Place, double Time) presses;
    readonly Stack<(string Text, int Mark)> before = [];

    [Layout] public string Value
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            (mark, anchor) = (Whole(mark), Whole(anchor));
            if (!Created) return;
            Show();
            changes.OnNext(value);
        }
    } = "";

    /// The maximum number of characters; 0 for no limit.
    [Layout] public int Limit { get; set; }

    /// For a limit that depends on the text.
    public Func<string, int>? LimitOf { get; set; }

    [Layout] public bool ManyLines { get; set; }
    [Layout] public bool Password { get; set; }

    /// The text is a suggestion: if the player selects the field and types, it is replaced. Her own text isn't.
    [Layout] public bool Proposes { get; set; }

    /// The allowed characters; empty for all.
    [Layout] public string Allowed { get; set; } = "";

    /// The text. Caret and selection have the same parent, which moves so that the caret stays visible.
    [Layout] public Text? Text { get; set; }
    [Layout] public Rect? Caret { get; set; }
    [Layout] public Rect? Selection { get; set; }

    /// Shown while the field is empty.
    [Layout] public SceneObject? Hint { get; set; }

    public Observable<string> Changes => changes;

    /// Sent when Enter was pressed or the field was left.
    public Observable<string> Submits => submits;

    /// The last submit was caused by Enter.
    public bool ByEnter { get; private set; }

    protected override bool ShowsFocus => true;
    bool Writing => World.Focus.Current == this;
    (int From, int To) Selected => (Math.Min(mark, anchor), Math.Max(mark, anchor));

    protected override void OnCreated()
    {
        mark = anchor = Value.Length;
        Text?.Tags = false;
        Show();
    }

    protected override void OnFrame()
    {
        Caret?.Object.Active = Writing && (World.Time - written) % Blink < Blink * 0.6f;
        // Even if the distance is too short for a drag.
        if (selecting && CharacterAt(World.Pointer.Position) is var at && at != mark) Select(anchor, at);
    }

    void Show()
    {
        if (Text == null) return;
        string all = Value.Insert(mark, composing);
        Text.Value = Password ? new('●', all.Length) : all;
        Hint?.Active = all == "";
        written = World.Time;
        var at = Text.MarkAt(mark + composing.Length);
        // Unfinished input is marked like a selection.
        var (from, to) = composing == "" ? Selected : (mark, mark + composing.Length);
        Place(Caret, at, Caret?.Width ?? 0);
        if (Text.MarkAt(from) is var start) Place(Selection, start, Math.Max(0, Text.MarkAt(to).X - start.X));
        KeepInSight(at);
    }

    static void Place(Rect? part, Vector2 corner, float width)
    {
        if (part == null) return;
        part.Width = width;
        part.Position = new(corner.X + width * part.Pivot.X, -corner.Y - part.Height * (1 - part.Pivot.Y));
    }

    void KeepInSight(Vector2 mark)
    {
        if (Text!.Object.Parent is not { } page || page == Object || page.Parent is not { } window) return;
        var (room, height, end) = (window.Rect.Size, Caret?.Height ?? 0, Text.MarkAt(Text.Value.Length));
        var moved = new Vector2(-page.Rect.OffsetMin.X, page.Rect.OffsetMax.Y);
        moved.X = ManyLines ? 0 : Within(moved.X, mark.X, Margin, room.X, end.X);
        moved.Y = ManyLines ? Within(moved.Y, mark.Y, height, room.Y, end.Y) : 0;
        page.Rect.Position += new Vector2(-moved.X - page.Rect.OffsetMin.X, moved.Y - page.Rect.OffsetMax.Y);
    }

    // Moves no further than the caret needs, and leaves no gap after the end.
    static float Within(float moved, float mark, float length, float room, float end) =>
        Math.Clamp(Math.Min(moved, Math.Max(0, end + length - room)), Math.Max(0, mark + length - room), Math.Max(0, mark));

    void Insert(string text)
    {
        if (!CanUse) return;
        var (from, to) = Selected;
        text = string.Concat(text.Where(c => (ManyLines && c == '\n' || !char.IsControl(c)) && (Allowed == "" || Allowed.Contains(c))));
        int limit = LimitOf?.Invoke(Value[..from] + text + Value[to..]) ?? Limit;
        int room = limit == 0 ? int.MaxValue : Math.Max(0, limit - Value.Length + to - from);
        if (text.Length > room) text = text[..(room > 0 && char.IsHighSurrogate(text[room - 1]) ? room - 1 : room)];
        int behind = Value.Length - to;
        string next = Value[..from] + text + Value[to..];
        if (next != Value)
        {
            before.Push((Value, mark));
            Proposes = false;
        }
        mark = anchor = from;
        Value = next;
        // A listener may have removed some characters again.
        Select(Value.Length - behind, Value.Length - behind);
    }

    void Select(int anchor, int mark)
    {
        (this.anchor, this.mark) = (Whole(anchor), Whole(mark));
        Show();
    }

    // Both halves of a surrogate pair stay together.
    int Whole(int at)
    {
        at = Math.Clamp(at, 0, Value.Length);
        return at > 0 && char.IsSurrogatePair(Value, at - 1) ? at + 1 : at;
    }

    public void OnTyped(string text)
    {
        composing = "";
        Insert(text);
    }

    public void OnComposing(string text)
    {
        if (composing == "" && text != "" && anchor != mark) Insert("");
        composing = text;
        Show();
    }

    // While the player writes, the field takes all keys except the one that moves on.
    public override bool Takes(Key key)
    {
        if (composing == "" && key != Key.Tab) Edit(key);
        return key != Key.Tab;
    }

    void Edit(Key key)
    {
        var (from, to) = Selected;
        bool selected = from < to, extends = World.Keys.Shift;
        switch (key)
        {
            case Key.Backspace or Key.Delete:
                if (!selected) (anchor, mark) = key == Key.Delete ? (mark, After(mark)) : (Before(mark), mark);
                Insert("");
                break;
            case Key.Left: Go(selected && !extends ? from : Before(mark)); break;
            case Key.Right: Go(selected && !extends ? to : After(mark)); break;
            case Key.Home: Go(0); break;
            case Key.End: Go(Value.Length); break;
            case Key.Up: Go(ManyLines ? InLine(-1) : 0); break;
            case Key.Down: Go(ManyLines ? InLine(1) : Value.Length); break;
            case Key.Enter when ManyLines: Insert("\n"); break;
            case Key.Enter or Key.Escape:
                ByEnter = key == Key.Enter;
                World.Focus.Set(null);
                ByEnter = false;
                break;
            case Key.A when World.Keys.Command: Select(0, Value.Length); break;
            case Key.Z when World.Keys.Command && before.TryPop(out var last):
                Value = last.Text;
                Select(last.Mark, last.Mark);
                break;
            case Key.V when World.Keys.Command: Insert(Clipboard.Read()); break;
            case Key.C or Key.X when World.Keys.Command && selected && !Password:
                Clipboard.Write(Value[from..to]);
                if (key == Key.X) Insert("");
                break;
        }
    }

    void Go(int to) => Select(World.Keys.Shift ? anchor : to, to);

    // With the shortcut key, it moves by words; on a Mac it moves to the ends.
    int Before(int at) => World.Keys.Command ? OperatingSystem.IsMacOS() ? 0 : Past(Past(at, -1, word: false), -1, word: true)
        : at > 1 && char.IsLowSurrogate(Value[at - 1]) ? at - 2 : Math.Max(0, at - 1);

    int After(int at) => World.Keys.Command ? OperatingSystem.IsMacOS() ? Value.Length : Past(Past(at, 1, word: false), 1, word: true) : Whole(at + 1);

    /// <param name="word">Moves to the end of a word; otherwise past the characters between two words.</param>
    int Past(int at, int step, bool word)
    {
        int next;
        while ((next = step < 0 ? at - 1 : at) >= 0 && next < Value.Length && (char.IsWhiteSpace(Value[next]) || char.IsPunctuation(Value[next])) != word)
            at += step;
        return at;
    }

    int InLine(int step) =>
        Text == null ? mark : Text.CharacterAt(Text.MarkAt(mark) + new Vector2(0, (step + 0.5f) * Text.Style.Line * Text.LineSpacing));

    public override void OnPressed(PointerEvent e)
    {
        int at = CharacterAt(e.Position);
        bool replaces = Proposes && !Writing;
        base.OnPressed(e);
        bool again = World.RealTime - presses.Time < Soon && Vector2.Distance(e.Position, presses.Place) < Near;
        presses = (again ? presses.Times + 1 : 1, e.Position, World.RealTime);
        selecting = !again && !replaces;
        if (presses.Times == 2) Select(Past(at, -1, word: true), Past(at, 1, word: true));
        else if (again || replaces) Select(0, Value.Length);
        else Select(World.Keys.Shift ? anchor : at, at);
    }

    public override void OnReleased(PointerEvent e)
    {
        base.OnReleased(e);
        selecting = false;
    }

    // Keeps a list around the field from being dragged.
    public void OnDragStarted(PointerEvent e) { }
    public void OnDragged(PointerEvent e) { }
    public void OnDragEnded(PointerEvent e) { }

    int CharacterAt(Vector2 place)
    {
        if (Text == null) return 0;
        var share = Text.Rect.ShareAt(place);
        int at = Text.CharacterAt(Text.Rect.Size * new Vector2(share.X, 1 - share.Y));
        return at - Math.Clamp(at - mark, 0, composing.Length);
    }

    public override void OnFocus(bool gained)
    {
        composing = "";
        selecting = false;
        before.Clear();
        if (gained)
        {
            Select(0, Value.Length);
            return;
        }
        Select(mark, mark);
        submits.OnNext(Value);
    }

    protected override void OnDestroyed()
    {
        changes.Dispose();
        submits.Dispose();
    }
}
