namespace Quorvin.Card;

/// Where a version of a girl has her pictures taken, what she wears there and what is in the air. Her first card begins at
/// the hour, the next ones go on from it. Null where there is no quiet pose.
public sealed record CardScene(string Place, string Hour, string Outfit, string Pieces, string? QuietPose);
