namespace Quorvin.LocalServer;

/// The answer to a change. A sealed one is encrypted.
sealed record StoredAnswer(int Status, byte[] Body, bool Sealed);
