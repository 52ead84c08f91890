namespace Quorvin.Match.Game.Ui;

using MatchType = Quorvin.Match.MatchCommon.MatchType;

/// The points that a match has brought so far.
public sealed class EvaluationTotal : Component
{
    [Layout] readonly SceneObject subjectPt = null!, subjectScore = null!;
    [Layout] readonly Text pointAndUnit = null!;

    public int Point { get; set; }

    /// What percentages count from.
    public int BasePoint { get; set; }

    public void Initialize()
    {
        var type = Context.GameData!.resultArg.MatchType;
        bool counts = !Sequence.Sequence.IsTutorialPartA;
        subjectScore.Active = counts && type == MatchType.RankingMatch;
        subjectPt.Active = counts && type == MatchType.Main;
        pointAndUnit.Object.Active = subjectScore.Active || subjectPt.Active;
        Watch(() => Point, point => pointAndUnit.Value = $"{point}p");
    }
}
