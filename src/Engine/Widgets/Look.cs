namespace Quorvin.Engine;

/// The states of a widget that players can distinguish.
public enum Look { Normal, Hover, Pressed, Focused, Disabled }
