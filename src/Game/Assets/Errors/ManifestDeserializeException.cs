/*
 * Signals that a fetched manifest could not be read; not retryable.
 */
namespace Quorvin.Asset;

public sealed class ManifestDeserializeException(string message = "The manifest can't be read") : InvalidOperationException(message);
