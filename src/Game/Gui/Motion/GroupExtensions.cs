namespace Quorvin.GUI;

static class GroupExtensions
{
    // The second half of a double click must not hit an object that has just appeared.
    const float EntryTime = 0.3f;

    /// Fades in, and accepts input from then on.
    public static void Appear(this Group group)
    {
        group.TakesInput = false;
        Tweens.Number(0, 1, EntryTime, shown => group.Alpha = shown, group).Then(() => group.TakesInput = true);
    }
}
