namespace Quorvin.Migration;

/// A setting that moves to another device, and its format.
public sealed record MigrationInfo(string key, EncryptionType prefType, DataType dataType);
