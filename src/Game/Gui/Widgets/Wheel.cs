using System.Numerics;
using R3;

namespace Quorvin.GUI;

/// A short list that turns like a wheel and always stops with one entry in the middle.
public sealed class Wheel : Component
{
    const float GlideTime = 0.2f;

    readonly Subject<int> changes = new();
    Tween? gliding;
    int value;

    [Layout] readonly ScrollView scroll = null!;
    [Layout] readonly SceneObject item = null!;

    [Layout] public List<string> Options
    {
        get;
        set
        {
            field = value;
            if (Created) Build();
        }
    } = [];

    /// The index of the entry in the middle.
    [Layout] public int Value
    {
        get => value;
        set
        {
            this.value = value;
            if (Created) scroll.Content!.Position = PlaceOf(value);
        }
    }

    /// Emits when the player has turned another entry to the middle.
    public Observable<int> Changes => changes;

    float Step => item.Rect.Height;

    // The content is anchored to the top of the view.
    Vector2 PlaceOf(int value) => new(0, value * Step);

    protected override void OnCreated() => Build();

    void Build()
    {
        var content = scroll.Content!;
        float edge = ((scroll.Viewport ?? scroll.Rect).Height - Step) / 2;
        content.Object.DestroyChildren();
        content.AnchorAt(new(0.5f, 1));
        content.Height = Options.Count * Step + 2 * edge;
        for (int i = 0; i < Options.Count; i++)
        {
            var entry = item.Copy(content.Object);
            entry.Rect.AnchorAt(new(0.5f, 1));
            entry.Rect.Position = new(0, -edge - i * Step);
            entry.InChildren<Text>()!.Value = Options[i];
        }
        content.Position = PlaceOf(value);
    }

    protected override void OnFrame()
    {
        if (Options.Count == 0 || scroll.Dragging || gliding is { Done: false }) return;
        float turned = scroll.Content!.Position.Y / Step;
        if (MathF.Abs(turned - value) < 0.01f) return;
        int next = Math.Clamp((int)MathF.Round(turned), 0, Options.Count - 1);
        scroll.StopMovement();
        gliding = scroll.Content.MoveTo(PlaceOf(next), GlideTime);
        if (next == value) return;
        value = next;
        changes.OnNext(next);
    }

    protected override void OnDestroyed() => changes.Dispose();
}
