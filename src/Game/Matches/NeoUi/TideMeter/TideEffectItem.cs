namespace Quorvin.Match.Game.NeoUi.TideMeter;

/// One kind of play with an arrow for each step by which it has become likelier or rarer.
public sealed class TideEffectItem : Component
{
    const string LocalizePrefix = "TideEffectItem";
    const char ValueArrowUp = '↑', ValueArrowDown = '↓';

    [Layout] readonly Text effectText = null!, arrows = null!;

    public void Set(TideEffectDisplay.TideEffectType type, int value)
    {
        effectText.Value = Localize.I.Get(LocalizePrefix + type);
        arrows.Value = new(value > 0 ? ValueArrowUp : ValueArrowDown, Math.Abs(value));
    }
}
