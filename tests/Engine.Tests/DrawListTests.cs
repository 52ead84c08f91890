/*
 * Makes one change after another to a scene and compares two draw lists for each. The first comes
 * from an ordinary step, which may reuse what it knows of unchanged objects. The second comes from
 * a step after DrawList.Forget, which has to look at everything again. A difference means that a
 * change went unnoticed.
 */
using System.Numerics;
using SkiaSharp;

namespace Quorvin.Engine;

/// Objects that haven't changed are reused from the last frame. The result must be the same as that of a complete check.
public class DrawListTests
{
    readonly TestHost host = new();

    [Fact]
    public void Whatever_changes_is_found()
    {
        host.Show("""
            <Object name="outer" component="Group">
              <Shape name="front" size="50x50" component="Canvas" />
              <Object name="camera" component="Camera" />
              <Object name="world" component="Canvas" camera="#camera" inWorld="true"><Shape size="30x30" /></Object>
              <Object name="window" size="400x300" component="Mask">
                <Object name="content"><Shape name="thing" size="90x60" component="Blur" /><Shape name="other" size="40x40" /></Object>
              </Object>
            </Object>
            """);
        // The changes build on each other, so their order matters. Content is switched off before
        // "moved meanwhile", whose tuple sets the position first and switches it on second, so the
        // move happens while nothing is shown. Thing is destroyed last because earlier entries
        // still use it.
        SceneObject outer = host.Find("outer"), window = host.Find("window"), content = host.Find("content"), thing = host.Find("thing");
        (string What, Action Change)[] changes =
        [
            ("camera", () => host.Find("camera").Get<Camera>()!.Zoom = 2),
            ("order of canvases", () => host.Find("front").Get<Canvas>()!.Order = 1),
            ("canvas that lets the pointer through", () => host.Find("front").Get<Canvas>()!.TakesInput = false),
            ("position", () => content.Rect.Position += new Vector2(7, 3)),
            ("size", () => thing.Rect.Size = new(70, 30)),
            ("anchors", () => content.Rect.AnchorMax = new(0.8f)),
            ("pivot", () => thing.Rect.Pivot = Vector2.Zero),
            ("scale", () => outer.Rect.Scale = new(1.5f)),
            ("rotation", () => window.Rect.Rotation = 20),
            ("what scrolls", () => content.Rect.Scrolls = true),
            ("fading", () => outer.Get<Group>()!.Alpha = 0.5f),
            ("out of the pointer's way", () => outer.Get<Group>()!.TakesInput = false),
            ("edge of a window", () => window.Get<Mask>()!.Inset = new(5, 5, 5, 5)),
            ("window without an edge", () => window.Get<Mask>()!.Enabled = false),
            ("effect", () => thing.Get<Blur>()!.Amount = 1),
            ("color", () => thing.Get<Shape>()!.Color = SKColors.Red),
            ("whole window", () => thing.Get<Shape>()!.FillsWindow = true),
            ("order", () => host.Find("other").SiblingIndex = 0),
            ("new one", () => content.AddChild().Add<Shape>()),
            ("other parent", () => host.Find("front").MoveTo(content)),
            ("switched off", () => content.Active = false),
            ("moved meanwhile", () => (thing.Rect.Position, content.Active) = (new(9), true)),
            ("gone", thing.DestroyNow),
        ];
        var list = host.World.DrawList;
        // A few steps without changes, so that there is something to reuse when the first change
        // comes.
        host.Step(3);
        foreach (var (what, change) in changes)
        {
            // A copy, so that the steps below cannot alter what is compared.
            DrawItem[] before = [.. list.Items];
            change();
            host.Step();
            DrawItem[] kept = [.. list.Items];
            // A change that leaves the list as it was would prove nothing, since the comparison
            // below would then hold even if the change had been missed.
            Assert.False(before.SequenceEqual(kept), what);
            DrawList.Forget();
            host.Step();
            Assert.True(kept.SequenceEqual(list.Items), what);
            // After the complete check, these steps let reuse set in again before the next change.
            host.Step(2);
        }
    }
}
