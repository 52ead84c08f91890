namespace Quorvin;

public static class StorageCapacityChecker
{
    /// Free space for the player's data, in mebibytes. A desktop tells by refusing to write.
    public static long GetAvailableStorage() => long.MaxValue;
}
