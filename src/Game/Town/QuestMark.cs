namespace Quorvin.TownMap;

/// Marks places with an errand, including those with one in a place that belongs to them.
public sealed class QuestMark : Component
{
    [Layout] readonly SceneObject plain = null!, highlight = null!;

    public void Show(int spotId)
    {
        var steps = TownManager.GetErrands(spotId).Where(step => step.Valid).ToList();
        highlight.Active = steps.Exists(step => step.HighlightStep);
        plain.Active = steps.Count > 0 && !highlight.Active;
    }
}
