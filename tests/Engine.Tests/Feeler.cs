/*
 * Writes to a static list that Draggable shares, so the order of events across several objects can
 * be read, and entries outlast the test that caused them.
 */
namespace Quorvin.Engine;

/// Records the clicks, presses and hovers that reach its object.
public sealed class Feeler : Component, IPointerClick, IPointerPress, IPointerHover
{
    public static List<string> Felt { get; } = [];

    void Feel(string what) => Felt.Add($"{Object.Name} {what}");

    public void OnPressed(PointerEvent e) => Feel("pressed");
    public void OnReleased(PointerEvent e) => Feel("released");
    public void OnClicked(PointerEvent e) => Feel("clicked");
    public void OnEntered(PointerEvent e) => Feel("entered");
    public void OnLeft(PointerEvent e) => Feel("left");
}
