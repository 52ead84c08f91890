namespace Quorvin.Card;

/// What one kind of view does with a picture that is shown in its own size.
public sealed class SituationCardLayoutParamExpansion
{
    [Layout] public SituationCardViewType ViewType { get; set; }
    [Layout] public bool UseOverrideScale { get; set; }
    [Layout] public float OverrideScale { get; set; } = 1;
}
