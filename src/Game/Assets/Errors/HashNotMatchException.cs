/*
 * Signals that downloaded bytes don't match the manifest's hash; retryable.
 */
namespace Quorvin.Asset;

public sealed class HashNotMatchException() : InvalidOperationException(Localize.I.Get("DownloadBroken"));
