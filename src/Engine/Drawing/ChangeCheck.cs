namespace Quorvin.Engine;

/// Skips checks that only depend on the objects as long as none has changed: whether they exist, where they are, and how they
/// look.
struct ChangeCheck
{
    int last;       // the round of the draw list at the last check

    /// True if anything has changed since it was last true.
    public bool IsDue
    {
        get
        {
            if (DrawList.LastTouch < last) return false;
            last = DrawList.Round;
            return true;
        }
    }
}
