namespace Quorvin.Match.Game.Ui;

/// The plate of a chance that is higher or lower than usual. The color shows which side benefits, and the arrows show the
/// direction.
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
        baseImage.Fill = effect.IsEnhancementState(value) ? SimpleScoreboard.ColorsOf(!isRival).Line : Bad;
        effectName.Value = effect.WordsFor(value);
        // The plate is turned upside down, and the text in it is turned back.
        baseImage.Rect.Scale = effectName.Rect.Scale = new(1, value > 0 ? 1 : -1);
        Object.Active = true;
    }
}
