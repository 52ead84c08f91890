namespace Quorvin.Asset;

public sealed class HashNotMatchException(string message = "ダウンロードしたファイルが壊れています") : InvalidOperationException(message);
