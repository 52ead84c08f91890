using Quorvin.Model;

namespace Quorvin.GUI;

/// The slanted plate with the rank of a value.
public sealed class RankMark : Component
{
    [Layout] readonly Text label = null!;

    /// Null shows none.
    [Layout] public RankEnum? Rank
    {
        get;
        set
        {
            field = value;
            if (Created) Paint();
        }
    } = RankEnum.B;

    protected override void OnCreated() => Paint();

    void Paint()
    {
        Get<Shape>()!.Fill = Theme.Colour($"rank.{(Rank is { } rank and > RankEnum.D ? rank : RankEnum.D)}");
        label.Value = Rank == null ? "ー" : $"{Rank}";
    }
}
