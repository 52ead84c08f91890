namespace Quorvin.Engine;

public enum PictureMode
{
    Stretch,
    /// Whole and undistorted in the middle of the box.
    Contain,
    /// Undistorted over the whole box, cut at its edges.
    Cover,
    /// The borders keep their size, the rest stretches.
    Slice,
    Tile,
}
