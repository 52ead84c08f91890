/*
 * Writes her level against the current and the coming highest level, the latter in orange: 80, 80
 * and 90 give "80/80" and "80/90".
 */
namespace Quorvin.Scene;

/// Her highest level, before and after.
public sealed class HallOfFameLevelField : Component
{
    const string LevelFormatBefore = "{0}/{1}", LevelFormatAfter = "{0}/<color=#ffa500ff>{1}</color>";

    [Layout] readonly Text beforeLevel = null!, afterLevel = null!;

    public void Set(int currentLevel, int currentMaxLevel, int nextMaxLevel) =>
        (beforeLevel.Value, afterLevel.Value) =
            (string.Format(LevelFormatBefore, currentLevel, currentMaxLevel), string.Format(LevelFormatAfter, currentLevel, nextMaxLevel));
}
