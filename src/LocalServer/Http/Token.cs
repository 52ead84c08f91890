namespace Quorvin.LocalServer;

/// What a login hands out: an id to name, and a secret to sign with.
sealed record Token(string Id, string Secret, long Account, long ExpireAt);
