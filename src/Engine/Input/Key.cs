namespace Quorvin.Engine;

public enum Key
{
    None, Escape, Enter, Tab, Space, Backspace, Delete, Left, Right, Up, Down, Home, End, PageUp, PageDown,
    Q, E, A, C, V, X, Z, F11, F12,
}
