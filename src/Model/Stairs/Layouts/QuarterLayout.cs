using System.Numerics;

namespace Quorvin.Scene.Stair;

/// A quarter of the year: its periods, and the land on which they lie.
public sealed class QuarterLayout
{
    /// Burns at night once the chapter to which its road leads is open.
    public sealed class Lantern
    {
        public Vector2 position;
        public uint toChapterId; // 0 for roads that nobody walks yet
    }

    public uint quarterId;
    public List<uint> periodIds = [];

    /// The sky. The names of hills and road begin with it.
    public string backgroundImagePath = "";

    /// The lines of its periods take them in turn.
    public List<string> lineColors = [];

    public List<Lantern> lanterns = [];

    /// Flat stones on which a cat may sleep.
    public List<Vector2> naps = [];
}
