using Quorvin.Model;

namespace Quorvin.Scene.Stair;

public sealed partial class LimitedEventLock : Component
{
    /// Today's wins are used up.
    public static bool IsLimited(EventLimit? limit) => limit is { limitExistance: true, remainingWinCount: < 1 };

    /// Stars can restore them.
    public static bool IsRecoverable(EventLimit? limit) => limit is { remainingRecoverCount: > 0 };
}
