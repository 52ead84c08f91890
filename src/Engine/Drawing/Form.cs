namespace Quorvin.Engine;

/// The outlines used by the design.
public enum Form
{
    Round,
    Oval,
    /// Leans like italics: names, plates, tabs.
    Slant,
    /// Leans only a little: large cards.
    Tilt,
    /// A home plate pointing left, or up.
    PlateLeft,
    PlateUp,
    Diamond,
    /// Stands on a corner.
    Hexagon,
    /// A speech balloon. Its tip is below the box.
    Balloon,
}
