namespace Quorvin.Engine;

/// A picture out of focus.
public sealed class Blur : Effect
{
    /// In pixels; 2.5 is soft, 12 only leaves colors.
    [Layout] public float Amount { get; set => Set(ref field, value); } = 2.5f;

    protected internal override bool Changes => Amount > 0;
    protected internal override float Reach => Amount * 3;
    protected internal override float Detail(float scale) => EffectPicture.DetailFor(Amount * scale);
    protected internal override EffectPicture Show(EffectPicture seen) => seen.Blurred(Amount);
}
