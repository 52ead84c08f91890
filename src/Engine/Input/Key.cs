/*
 * Lists the keys that Keys tracks and Focus acts on.
 */
namespace Quorvin.Engine;

public enum Key
{
    None, Escape, Enter, Tab, Space, Backspace, Delete, Left, Right, Up, Down, Home, End, PageUp, PageDown,
    Digit1, Digit2, Digit3, Digit4,
    Q, E, A, B, C, D, V, X, Z, F11, F12,
}
