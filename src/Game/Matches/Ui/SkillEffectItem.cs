namespace Quorvin.Match.Game.Ui;

/// The plate of a chance that is higher or lower than usual. Its colour tells for whom that is good, its arrows where it moves.
public sealed class SkillEffectItem : Component
{
    static readonly Fill Bad = Fill.Parse("#7D8CA5,#56657F");

    [Layout] readonly Shape baseImage = null!;
    [Layout] readonly Text effectName = null!;
    [Layout] readonly SceneObject[] arrows = null!; // one for each intensity

    public void Show(SkillEffectForDisplay effect, double value, bool isRival)
    {
        int intensity = (int)effect.GetEffectIntensity(value);
        for (int i = 0; i < arrows.Length; i++) arrows[i].Active = i < intensity;
        baseImage.Fill = effect.IsEnhancementState(value) ? SimpleScoreboard.ColoursOf(!isRival).Line : Bad;
        effectName.Value = effect.WordsFor(value);
        // The plate turns over with its name, and the name turns back.
        baseImage.Rect.Scale = effectName.Rect.Scale = new(1, value > 0 ? 1 : -1);
        Object.Active = true;
    }
}
