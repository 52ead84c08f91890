namespace Quorvin.Asset;

public sealed class ManifestNotInitializedException(string message = "マニフェストが初期化されていません") : InvalidOperationException(message);
