using static Quorvin.Model.Master.MemorialLinkExtensions;

namespace Quorvin.GUI;

/// How well a player suits a position: from a dash to a star, on rank plates. Weak positions have a warning color.
public sealed class SuitabilityMark : Component
{
    const string Ranks = "DACBS";

    [Layout] readonly Text label = null!;

    [Layout] public PositionSuitabilityEnum Suitability
    {
        get;
        set
        {
            field = value;
            if (Created) Paint();
        }
    }

    protected override void OnCreated() => Paint();

    void Paint()
    {
        Get<RankMark>()!.Rank = $"{Ranks[(int)Suitability]}";
        label.Value = SuitabilityText((int)Suitability);
    }
}
