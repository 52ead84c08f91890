namespace Quorvin.Pack;

/// A file of the content, and the path with which the game requests it. The path is empty if it is never requested by itself.
sealed record Asset(string File, string ResourcePath = "");
