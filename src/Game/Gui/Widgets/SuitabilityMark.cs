using Quorvin.Scene.OrderFormation.Helper;
using static Quorvin.Model.Master.MemorialLinkExtensions;

namespace Quorvin.GUI;

/// How well somebody plays a position: from a dash to a star, on plates of ranks. What she is weak at has that of a warning.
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

    /// Nobody who could take her place would do better, so it is no warning.
    public bool IsBestThere
    {
        get;
        set
        {
            field = value;
            if (Created) Paint();
        }
    }

    /// Only where it makes her stronger or weaker than her card says.
    public void ShowIfItCounts(TeamCharacter place)
    {
        Object.Active = place.IsStrengthChanged;
        Suitability = SuitabilityHelper.GetSuitabilityForTargetPosition(place, place.JudgedPosition);
    }

    /// The second best is good, too, but a mark only stands there because she is better elsewhere.
    public static string Explain(PositionSuitabilityEnum fit) => fit == PositionSuitabilityEnum.SingleCircle ? Localize.I.Get("LineUpFitSecond") : Localize.I.Format("LineUpFitHere", Localize.I.Get($"LineUpFit{fit}"));

    protected override void OnCreated() => Paint();

    void Paint()
    {
        Get<RankMark>()!.Rank = $"{Ranks[IsBestThere ? 0 : (int)Suitability]}";
        label.Value = SuitabilityText((int)Suitability);
        Get<Hint>()?.Words = IsBestThere ? Localize.I.Get("LineUpFitBest") : Explain(Suitability);
    }
}
