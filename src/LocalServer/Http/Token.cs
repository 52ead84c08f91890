namespace Quorvin.LocalServer;

/// The result of a login: an id, and a secret for signing requests.
sealed record Token(string Id, string Secret, long Account, long ExpireAt);
