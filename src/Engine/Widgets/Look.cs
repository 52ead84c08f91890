namespace Quorvin.Engine;

/// The states of a widget that a player can tell apart.
public enum Look { Normal, Hover, Pressed, Focused, Disabled }
