namespace Quorvin.Scene;

/// A card's level, the progress to the next one, and her limit breaks.
public sealed class LevelPlate : Component
{
    [Layout] readonly Text level = null!, maxLevel = null!;
    [Layout] readonly Gauge expProgressBar = null!;
    [Layout] readonly Marks excesses = null!;

    public void Set(ICharacter character)
    {
        Object.Active = character is Character;
        if (character is not Character girl) return;
        (level.Value, maxLevel.Value) = ($"{girl.Level}", $"/ {girl.GetMaxLevel()}");
        expProgressBar.Value = new LevelProgress(girl, 0).Share;
        (excesses.Count, excesses.Value) = (Excesses.Max, girl.Excesses.Count());
    }
}
