/*
 * Shows a pair's level, a bar for the points gained and the points still missing; at the highest
 * level the bar is full and a fixed text replaces the number.
 */
namespace Quorvin.Scene.BuddyAlbum;

/// How far it is to the pair's next level.
public sealed class BuddyLevelGauge : Component
{
    [Layout] readonly Gauge progressBar = null!;
    [Layout] readonly Text valueText = null!, currentLevelText = null!;

    public void Init(int currentLevel, int currentValue, int maxValue)
    {
        bool isHighest = currentLevel >= SharedConstants.I.buddy.levelMax;
        currentLevelText.Value = $"{currentLevel}";
        // With 30 of 120 points the bar stands at 0.25 and the text below counts 90. Without the
        // cast, the integer division would give 0.
        progressBar.Value = isHighest ? 1 : Math.Clamp((float)currentValue / maxValue, 0, 1);
        valueText.Value = isHighest ? Localize.I.Get("LevelMax") : Localize.I.Format("BuddyLevelGaugeFormat", Math.Max(0, maxValue - currentValue));
    }
}
