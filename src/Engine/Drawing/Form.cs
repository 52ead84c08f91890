namespace Quorvin.Engine;

/// The outlines that the design is made of.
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
    /// A speech balloon; its tip hangs below the box.
    Balloon,
}
