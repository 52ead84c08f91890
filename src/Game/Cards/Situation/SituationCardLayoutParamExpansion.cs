namespace Quorvin.Card;

/// How one kind of view adjusts a picture in its original size.
public sealed class SituationCardLayoutParamExpansion
{
    [Layout] public SituationCardViewType ViewType { get; set; }
    [Layout] public bool UseOverrideScale { get; set; }
    [Layout] public float OverrideScale { get; set; } = 1;
}
