/*
 * Spreads the captain skills over a fixed set of plates: spare plates are hidden, skills beyond
 * the last plate aren't shown, and a note appears if there are none.
 */
namespace Quorvin.Scene.OrderFormation.UI;

/// The skills that a captain brings.
public sealed class CaptainSkillPreview : Component
{
    [Layout] readonly List<SkillPlate> skillIndicators = [];
    [Layout] readonly SceneObject emptyObj = null!;

    public void Show(List<Model.Skill> skills)
    {
        var known = skills.Masters().ToList();
        foreach (var (i, plate) in skillIndicators.Index())
        {
            plate.Object.Active = i < known.Count;
            plate.Skill = known.ElementAtOrDefault(i);
        }
        emptyObj.Active = known.Count == 0;
    }
}
