namespace Quorvin.Asset;

public sealed class StorageCapacityException(string message = "ストレージ容量に十分な空きがありません") : InvalidOperationException(message);
