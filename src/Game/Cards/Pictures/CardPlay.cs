namespace Quorvin.Card;

/// What somebody does on her rarest cards. Who isn't glad is wholly at it.
public sealed record CardPlay(string Pose, bool Glad);
