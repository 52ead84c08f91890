/*
 * Signals too little storage, before or during a download; not retryable.
 */
namespace Quorvin.Asset;

public sealed class StorageCapacityException() : InvalidOperationException(Localize.I.Get("DownloadNoSpace"));
