using System.Numerics;

namespace Quorvin.Scene.Stair;

/// A quarter of the year: its periods and its landscape.
public sealed class QuarterLayout
{
    /// Lit at night when the chapter at the end of its road is unlocked.
    public sealed class Lantern
    {
        public Vector2 position;
        public uint toChapterId; // 0 for roads that can't be used yet
    }

    public uint quarterId;
    public List<uint> periodIds = [];

    /// The sky. The names of the pictures for hills and road begin with the same text.
    public string backgroundImagePath = "";

    /// Used in turn for the bands below its periods.
    public List<string> lineColors = [];

    public List<Lantern> lanterns = [];

    /// Flat stones on which the cat can sleep.
    public List<Vector2> naps = [];
}
