namespace Quorvin;

/// The secrets of this installation have not been set yet.
public sealed class SecretKeyDoesNotSetException(string message) : InvalidOperationException(message);
