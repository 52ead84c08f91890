namespace Quorvin.Card;

/// The place where a version of a girl is shown, her clothes there, and the particles in the air. Her first card
/// shows the given time of day, the next ones later times. Null where there is no quiet pose.
public sealed record CardScene(string Place, string Hour, string Outfit, string Pieces, string? QuietPose);
