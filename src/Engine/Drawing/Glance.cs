namespace Quorvin.Engine;

/// Saves a look at what only follows from the objects: whether they are there, where, and how they look.
struct Glance
{
    int last;       // the round of the draw list in which somebody looked

    /// True when anything was touched since it was last true.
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
