namespace Quorvin.Pack;

/// A file of the content, and the path by which the game asks for it. What is never asked for by itself has none.
sealed record Asset(string File, string ResourcePath = "");
