namespace Quorvin.Scene;

/// A fielder's name and the ranks of her abilities.
public sealed class AbilityRow : Component
{
    [Layout] readonly Text nameText = null!;

    /// In the order of the abilities on her card.
    [Layout] readonly RankMark[] ranks = [];

    public void Show(Character girl)
    {
        nameText.Value = girl.ProfileMaster!.firstName;
        var status = girl.FielderStatus!;
        int[] values = [status.meet, status.power, status.agility, status.defence];
        foreach (var (mark, value) in ranks.Zip(values)) mark.Rank = $"{StatusRanks.Of(value)}";
    }
}
