namespace Quorvin.Card;

/// What a picture of the story training shows: the piece of a place (left, top and width of 1280 x 720), and who and what is there, from back to front.
public sealed record TrainingScene(string Name, string Place, float[] View, TrainingScene.Piece[] Pieces)
{
    /// As the pictures of places name it; by day there is none.
    public string Hour { get; init; } = "";

    /// A colour that shines behind them, and where: x, y, radius.
    public string? Light { get; init; }
    public float[] LightAt { get; init; } = [160, 104, 170];

    /// A small figure or a thing that stands at a point. What lies in another folder, an effect or an item, has its middle there.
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

        /// How far she is above her shadow.
        public float Up { get; init; }

        /// A white line runs round people and things. What is joined to the piece before, because she holds it, shares hers.
        public bool Ring { get; init; } = true;
        public bool Joined { get; init; }

        public bool Stands => !Thing.Contains('/');
    }
}
