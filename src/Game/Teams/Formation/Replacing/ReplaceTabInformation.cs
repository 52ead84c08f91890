namespace Quorvin.Scene.OrderFormation.ReplaceList;

/// What the chosen tab stands for.
public readonly record struct ReplaceTabInformation(ActiveTabMode TabMode, int TabIndex)
{
    public PositionSuitabilityEnum SuitabilityEnum => TabMode == ActiveTabMode.Suitability ? (PositionSuitabilityEnum)TabIndex : PositionSuitabilityEnum.None;

    /// <see cref="Position.Group.None"/> for everybody.
    public Position.Group PositionGroup =>
        TabMode == ActiveTabMode.Normal && TabIndex < (int)ActiveTabNormalCategory.All ? Position.Group.Outfielder - TabIndex : Position.Group.None;
}
