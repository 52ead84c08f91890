namespace Quorvin.Migration;

/// A setting that goes along, and how it is kept.
public sealed record MigrationInfo(string key, EncryptionType prefType, DataType dataType);
