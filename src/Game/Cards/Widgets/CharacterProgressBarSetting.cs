namespace Quorvin.GUI;

/// The length and the colors of all status gauges.
public sealed class CharacterProgressBarSetting
{
    public sealed class CharacterProgressBarSprite
    {
        public int suitability;
        public string sprite = "";
    }

    public List<CharacterProgressBarSprite> sprites = [];
    public int ballSpeedMaxGauge = 1;

    /// The speed at which the gauge is empty.
    public int ballSpeedBias;

    public static CharacterProgressBarSetting I =>
        field ??= ResourceManager.I.LoadObject<CharacterProgressBarSetting>("UI/CharacterProgressBarSetting") ?? new();

    /// Without a suitability, the color of the best one.
    public Fill? GetSprite(int? suitability = null) =>
        (suitability == null ? sprites.MaxBy(entry => entry.suitability) : sprites.Find(entry => entry.suitability == suitability)) is { } found
            ? Fill.Parse(found.sprite) : null;
}
