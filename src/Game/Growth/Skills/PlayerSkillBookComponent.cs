namespace Quorvin.Scene;

/// The player's drill notes, and whether they are enough for a lesson.
public sealed class PlayerSkillBookComponent : Component
{
    const int SimpleAmountShowingThreshold = 9999;

    /// The first item id. The items have the same order as the texts.
    const int FirstSkillBookId = 8000;

    [Layout] readonly Text textSmall = null!, textMedium = null!, textLarge = null!, textExtraLarge = null!, textExtremelyLarge = null!;

    public void UpdateAll()
    {
        foreach (var (i, text) in new[] { textSmall, textMedium, textLarge, textExtraLarge, textExtremelyLarge }.Index())
        {
            int amount = AmountOf(FirstSkillBookId + i);
            text.Value = amount.UpTo(SimpleAmountShowingThreshold);
        }
    }

    static int AmountOf(int id) => Player.Item.Data?.GetItemAmount(ItemType.SkillBook, id) ?? 0;
}
