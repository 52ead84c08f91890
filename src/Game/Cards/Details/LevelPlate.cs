namespace Quorvin.Scene;

/// The level of a card, how near the next one is, and the limits that she has broken.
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
