using System.Collections;

namespace Quorvin.GUI;

/// A row of lamps that shows the progress from one rank of a team to the next.
public sealed class TeamEvaluationGauge : Component
{
    /// With more ranks than this, the animation runs faster.
    const float RanksAtLeisure = 4;

    [Layout] readonly TeamEvaluation teamEvaluationSectionStart = null!, teamEvaluationSectionEnd = null!;
    [Layout] readonly List<TeamEvaluationGaugeUnit> gaugeUnits = [];
    [Layout] readonly GaugeSpriteDictionary gaugeDictionaryAsset = null!;

    /// Seconds of pause at each new rank, and at the end.
    [Layout] readonly float waitTime, lastWaitTime;

    /// Ranks per second.
    [Layout] readonly float gaugeUpSpeed;

    Sequence? rise;

    float haste = 1;

    // Where the ranks are close together, a frame adds less than one point.
    float reached;

    /// All lamps are lit.
    public event Action? OnGaugeReachSegmentMax;

    /// Raised when the lamps restart for the next rank.
    public event Action? OnGaugeSegmentRankup;

    public int CurrentGaugeValue => (int)reached;
    public int StartSegmentValue { get; private set; }
    public int EndSegmentValue { get; private set; }

    public int GaugeUnitCount => gaugeUnits.Count;

    /// The number of points for each lamp.
    public int UnitValue => GaugeUnitCount == 0 ? 0 : (EndSegmentValue - StartSegmentValue) / GaugeUnitCount;

    public bool IsAnimationEnd => rise is null or { Done: true };

    /// Shows the ranks between which the value lies.
    public void SetGaugeWithSegment(int gaugeValue)
    {
        var grade = gaugeValue == 0 ? TeamEvaluateEnum.g1 : TeamEvaluation.ConvertPointToTeamEvaluateEnum(gaugeValue);
        var start = grade == TeamEvaluation.MaxRank() ? grade - 1 : grade;
        (StartSegmentValue, EndSegmentValue) = (TeamEvaluation.ConvertTeamEvaluateEnumToPoint(start), TeamEvaluation.ConvertTeamEvaluateEnumToPoint(start + 1));
        teamEvaluationSectionStart.SetImage(start);
        teamEvaluationSectionEnd.SetImage(start + 1);
        SetGaugeClamped(gaugeValue);
        SetGaugeSprite(grade);
    }

    public void SetGaugeClamped(int gaugeValue)
    {
        reached = GetGaugeClamped(gaugeValue);
        SetGaugeLit(ConvertGaugeValueToLitUnitCount(CurrentGaugeValue));
    }

    public int GetGaugeClamped(int gaugeValue) => Math.Clamp(gaugeValue, StartSegmentValue, EndSegmentValue);

    public void SetGaugeLit(int litGaugeUnitNum)
    {
        if (litGaugeUnitNum > GaugeUnitCount)
        {
            Log.Error("The gauge has no more lights");
            return;
        }
        foreach (var (i, unit) in gaugeUnits.Index()) unit.SetActiveLight(i < litGaugeUnitNum);
    }

    public int ConvertGaugeValueToLitUnitCount(int gaugeValue) =>
        gaugeValue >= EndSegmentValue ? GaugeUnitCount
        : gaugeValue <= StartSegmentValue || UnitValue == 0 ? 0
        : Math.Min((gaugeValue - StartSegmentValue) / UnitValue, GaugeUnitCount);

    public void SetGaugeSprite(TeamEvaluateEnum grade)
    {
        if (gaugeDictionaryAsset.data.FindLast(sprites => sprites.grade <= grade) is not { } look) return;
        foreach (var (i, unit) in gaugeUnits.Index()) unit.SetGaugeSprite(i % 2 == 0 ? look.mainSprite1 : look.mainSprite2, look.litSprite);
    }

    /// Animates the gauge from its current value, through all ranks on the way.
    public void PlayLightAnimation(int targetGaugeValue)
    {
        StopLightAnimation();
        int ranks = TeamEvaluation.ConvertPointToTeamEvaluateEnum(targetGaugeValue) - TeamEvaluation.ConvertPointToTeamEvaluateEnum(StartSegmentValue);
        haste = Math.Max(1, ranks / RanksAtLeisure);
        rise = Run(Rise(targetGaugeValue));
    }

    /// Stops the animation at the current value.
    public void StopLightAnimation()
    {
        rise?.Stop();
        rise = null;
    }

    IEnumerator Rise(int target)
    {
        while (true)
        {
            while (CurrentGaugeValue < Math.Min(target, EndSegmentValue))
            {
                Step(Math.Min(target, EndSegmentValue));
                yield return null;
            }
            if (CurrentGaugeValue < EndSegmentValue) break;
            OnGaugeReachSegmentMax?.Invoke();
            yield return Wait.Seconds(waitTime / haste);
            if (TeamEvaluation.ConvertPointToTeamEvaluateEnum(EndSegmentValue) == TeamEvaluation.MaxRank()) break;
            OnGaugeSegmentRankup?.Invoke();
            SetGaugeWithSegment(EndSegmentValue);
        }
        yield return Wait.Seconds(lastWaitTime);
    }

    void Step(int target)
    {
        int lit = ConvertGaugeValueToLitUnitCount(CurrentGaugeValue);
        reached = Math.Min(target, reached + World.Delta * gaugeUpSpeed * haste * (EndSegmentValue - StartSegmentValue));
        foreach (var unit in gaugeUnits[lit..ConvertGaugeValueToLitUnitCount(CurrentGaugeValue)]) unit.PlayLightAnimation();
    }
}
