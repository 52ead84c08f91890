namespace Quorvin.Scene.OrderFormation.ReplaceList;

/// What the chosen tab stands for.
public readonly record struct ReplaceTabInformation(ActiveTabMode TabMode, int TabIndex)
{
    /// The few who play a position best of all are with those who play it very well.
    public bool Has(PositionSuitabilityEnum fit) =>
        TabIndex == (int)ActiveTabNormalCategory.All || TabIndex == Math.Min((int)fit, (int)PositionSuitabilityEnum.DoubleCircle);

    /// <see cref="Position.Group.None"/> for everybody.
    public Position.Group PositionGroup =>
        TabMode == ActiveTabMode.Normal && TabIndex < (int)ActiveTabNormalCategory.All ? Position.Group.Outfielder - TabIndex : Position.Group.None;
}
