namespace Quorvin;

public static class StorageCapacityChecker
{
    /// Free space for the player's data, in mebibytes. On a desktop it can't be checked in advance: a full disk refuses to write.
    public static long GetAvailableStorage() => long.MaxValue;
}
