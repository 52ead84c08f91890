namespace Quorvin;

/// The start-up has not handed the installation's secrets over yet.
public sealed class SecretKeyDoesNotSetException(string message) : InvalidOperationException(message);
