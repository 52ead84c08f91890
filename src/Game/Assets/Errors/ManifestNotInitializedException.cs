/*
 * Signals a download requested without a manifest; not retryable.
 */
namespace Quorvin.Asset;

public sealed class ManifestNotInitializedException(string message = "There is no manifest") : InvalidOperationException(message);
