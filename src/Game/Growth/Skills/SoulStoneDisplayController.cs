namespace Quorvin.GUI;

/// Shows the amounts of the three spirit stones.
public sealed class SoulStoneDisplayController : Component
{
    const int AmountLimit = 99999;

    [Layout] readonly Text smallPoint = null!, mediumPoint = null!, largePoint = null!;

    /// Amounts that are less than the compared ones are red or, with lessThan off, those that are more.
    public void SetPoints(SkillPoints? points, SkillPoints? comparePoints, bool lessThan)
    {
        Show(smallPoint, points?.small ?? 0, comparePoints?.small);
        Show(mediumPoint, points?.medium ?? 0, comparePoints?.medium);
        Show(largePoint, points?.large ?? 0, comparePoints?.large);

        void Show(Text text, int amount, int? compared)
        {
            text.Value = $"×{amount.UpTo(AmountLimit)}";
            text.Color = Theme.Color((lessThan ? amount < compared : amount > compared) ? "danger.text" : "ink.text");
        }
    }
}
