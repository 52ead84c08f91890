namespace Quorvin.Asset;

public sealed class ManifestDeserializeException(string message = "マニフェストの変換に失敗しました") : InvalidOperationException(message);
