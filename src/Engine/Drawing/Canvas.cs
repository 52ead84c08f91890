using System.Runtime.InteropServices;

namespace Quorvin.Engine;

/// A surface for the visuals below it, with its own place in the drawing order. Visuals without a canvas aren't drawn. The order
/// is: camera depth, then overlays; sorting layer; order; tree position.
public sealed class Canvas : Component
{
    /// Names of the sorting layers from back to front.
    static readonly string[] SortingLayers = ["Default", "EffectCharaBack", "Character", "EffectCharaFront", "Ui", "Dialog"];

    int layer;
    List<DrawItem> before = [];

    /// Without a camera, the canvas uses that of its parent canvas, or is drawn directly on the screen.
    [Layout] public Camera? Camera { get; set => SetSeen(ref field, value); }

    [Layout] public string SortingLayer
    {
        get => SortingLayers[layer];
        set => SetSeen(ref layer, Array.IndexOf(SortingLayers, value) is >= 0 and var index ? index
            : throw new FormatException($"there is no sorting layer '{value}'"));
    }

    [Layout] public int Order { get; set => SetSeen(ref field, value); }

    /// Above everything that cameras draw.
    [Layout] public bool Overlay { get; set => SetSeen(ref field, value); }

    /// The canvas is a part of the world and moves with the camera's view.
    [Layout] public bool InWorld { get; set => SetSeen(ref field, value); }

    /// If false, the pointer ignores everything on it.
    [Layout] public bool TakesInput { get; set => SetSeen(ref field, value); } = true;

    internal List<DrawItem> Items { get; private set; } = [];
    internal Camera? SeenBy { get; private set; }
    internal (int Overlay, float Depth, int Layer, int Order, int Place) Key { get; private set; }

    internal void Begin(Canvas? outer, int place)
    {
        (Items, before) = (before, Items);
        Items.Clear();
        SeenBy = Camera ?? outer?.SeenBy;
        bool overlay = Overlay || outer is { Key.Overlay: 1 };
        Key = (overlay ? 1 : 0, overlay ? 0 : SeenBy?.Depth ?? 0, layer, Order, place);
    }

    /// Reuses items of the last frame that haven't moved. Their pictures may have arrived since.
    internal void Keep(int first, int count)
    {
        foreach (ref readonly var item in CollectionsMarshal.AsSpan(before).Slice(first, count)) Items.Add(item with { Look = item.Visual.Look });
    }
}
