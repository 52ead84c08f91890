namespace Quorvin.GUI;

/// How well somebody plays a position, as a rank from D to S.
public sealed class SuitabilityMark : Component
{
    const string Letters = "DCBAS";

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

    void Paint() => Get<RankMark>()!.Rank = $"{Letters[(int)Suitability]}";
}
