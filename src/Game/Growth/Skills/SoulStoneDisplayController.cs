namespace Quorvin.GUI;

/// Three counts of spirit stones.
public sealed class SoulStoneDisplayController : Component
{
    const int AmountLimit = 99999;

    [Layout] readonly Text smallPoint = null!, mediumPoint = null!, largePoint = null!;

    /// Red is what is less than the compared points or, with lessThan off, more than them.
    public void SetPoints(SkillPoints? points, SkillPoints? comparePoints, bool lessThan)
    {
        Show(smallPoint, points?.small ?? 0, comparePoints?.small);
        Show(mediumPoint, points?.medium ?? 0, comparePoints?.medium);
        Show(largePoint, points?.large ?? 0, comparePoints?.large);

        void Show(Text text, int amount, int? compared)
        {
            text.Value = $"×{amount.UpTo(AmountLimit)}";
            text.Colour = Theme.Colour((lessThan ? amount < compared : amount > compared) ? "danger.text" : "ink.text");
        }
    }
}
