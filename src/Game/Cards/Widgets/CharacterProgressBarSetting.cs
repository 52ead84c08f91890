namespace Quorvin.GUI;

/// How long and in which colours the gauges of all statuses are drawn.
public sealed class CharacterProgressBarSetting
{
    public sealed class CharacterProgressBarSprite
    {
        public int suitability;
        public string sprite = "";
    }

    public List<CharacterProgressBarSprite> sprites = [];
    public int ballSpeedMaxGauge = 1;

    /// The speed of an empty gauge.
    public int ballSpeedBias;

    public static CharacterProgressBarSetting I =>
        field ??= ResourceManager.I.LoadObject<CharacterProgressBarSetting>("UI/CharacterProgressBarSetting") ?? new();

    /// Without a suitability, that of the best.
    public Fill? GetSprite(int? suitability = null) =>
        (suitability == null ? sprites.MaxBy(entry => entry.suitability) : sprites.Find(entry => entry.suitability == suitability)) is { } found
            ? Fill.Parse(found.sprite) : null;
}
