namespace Quorvin.Card;

/// A picture of the story training: a part of a place (left, top and width within 1280 x 720), and the figures and objects in it, from back to front.
public sealed record TrainingScene(string Name, string Place, float[] View, TrainingScene.Piece[] Pieces)
{
    /// As in the file names of the places; empty by day.
    public string Hour { get; init; } = "";

    /// The color of a light behind the figures, and its x, y and radius.
    public string? Light { get; init; }
    public float[] LightAt { get; init; } = [160, 104, 170];

    /// A small figure or an object that stands on a point. Pictures from other folders, such as effects and items, are centered on it.
    public sealed record Piece(float[] At)
    {
        public string? Girl { get; init; }
        public string Pose { get; init; } = "stand";
        public string? Outfit { get; init; }
        public string Face { get; init; } = "normal";
        public string? Eyes { get; init; }
        public string? Wear { get; init; }

        public string Thing { get; init; } = "";
        public float Scale { get; init; } = 1;
        public float Turn { get; init; }
        public bool Flip { get; init; }

        /// Her height above her shadow.
        public float Up { get; init; }

        /// Draws a white outline. An object that the girl before it holds shares hers.
        public bool Ring { get; init; } = true;
        public bool Joined { get; init; }

        public bool Stands => !Thing.Contains('/');
    }
}
