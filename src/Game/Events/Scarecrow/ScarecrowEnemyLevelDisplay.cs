/*
 * Reload moves the gauge towards the next level, writes the current level's effect, and starts the
 * growth of the symbol when the level differs from LevelOnDisplay. The details open and close with
 * the button, which SetButtonActive shows or hides.
 */
namespace Quorvin.Match.Game.NeoUi.Scarecrow;

using Quorvin.GUI;
using Scarecrow = Quorvin.Match.NeoLogic.LuaData.Scarecrow;

/// The scarecrow's strength, when it rises next, and what that means.
public sealed class ScarecrowEnemyLevelDisplay : Component
{
    const float GaugeSeconds = 0.1f, GrowSeconds = 0.5f;

    [Layout] readonly RingGauge gauge = null!;
    [Layout] readonly Text levelText = null!, enemyInfo = null!;
    [Layout] readonly SceneObject levelUpEffect = null!, enemyInfoBase = null!;
    [Layout] readonly Group levelSymbolColor = null!;
    [Layout] readonly Rect symbol = null!;
    [Layout] readonly Button enemyInfoButton = null!;

    /// <summary>
    /// Starts at 1, so a scarecrow at level 1 triggers no growth.
    /// </summary>
    public int LevelOnDisplay { get; private set; } = 1;

    protected override void OnCreated() => enemyInfoButton.OnOneClick(() => enemyInfoBase.Active = !enemyInfoBase.Active);

    public void Reload(Scarecrow scarecrow)
    {
        // 3 of 12 fills a quarter. A maximum of 0 can't be divided by, so the gauge stays as it
        // is.
        if (scarecrow.maxCount != 0)
            Tweens.To(gauge.Object, () => gauge.Value, value => gauge.Value = value,
                (float)scarecrow.currentBattingCount / scarecrow.maxCount, GaugeSeconds, float.Lerp);
        // Levels count from 1, the list from 0; a level without an entry gives an empty text.
        enemyInfo.Value = scarecrow.effectInformation.ElementAtOrDefault(scarecrow.currentEnemyLevel - 1) ?? "";
        if (LevelOnDisplay != scarecrow.currentEnemyLevel) UpdateLevel(scarecrow.currentEnemyLevel, scarecrow.maxEnemyLevel);
    }

    void UpdateLevel(int newLevel, int maxLevel)
    {
        // Set before the growth ends, so that a Reload in the meantime doesn't start it again.
        LevelOnDisplay = newLevel;
        levelUpEffect.Active = true;
        // Level 5 of 10 gives a scale of 1.25, the highest level 1.5.
        symbol.ScaleTo(1 + newLevel / (2f * maxLevel), GrowSeconds).Then(() =>
        {
            levelText.Value = $"{newLevel}";
            levelSymbolColor.Alpha = (float)newLevel / maxLevel;
            levelUpEffect.Active = false;
        });
    }

    /// The button is available only while the match is paused.
    public void SetButtonActive(bool active)
    {
        enemyInfoButton.Object.Active = active;
        // Closed along with the button, or the details would stay open with nothing to close them.
        if (!active) enemyInfoBase.Active = false;
    }
}
