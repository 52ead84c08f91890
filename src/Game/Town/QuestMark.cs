namespace Quorvin.TownMap;

/// Tells that an errand can be done at a place, or at one that belongs to it.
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
