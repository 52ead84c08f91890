/*
 * Shows the point count, refreshed whenever it changes, and picks once in Initialize which of two
 * subject labels stands beside it; a match that earns neither currency, or the tutorial's part A,
 * hides both labels and the count.
 */
namespace Quorvin.Match.Game.Ui;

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
        var counted = Sequence.Sequence.IsTutorialPartA ? MatchMode.Currency.None : Context.GameData!.Mode.Earns;
        subjectScore.Active = counted == MatchMode.Currency.Score;
        subjectPt.Active = counted == MatchMode.Currency.Cheers;
        pointAndUnit.Object.Active = subjectScore.Active || subjectPt.Active;
        Watch(() => Point, point => pointAndUnit.Value = $"{point}p");
    }
}
