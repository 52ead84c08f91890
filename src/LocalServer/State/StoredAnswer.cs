namespace Quorvin.LocalServer;

/// The stored answer to a request with changes. A sealed one is encrypted.
sealed record StoredAnswer(int Status, byte[] Body, bool Sealed);
