namespace Quorvin.Scene.OrderFormation.ReplaceList;

/// The meaning of the selected tab.
public readonly record struct ReplaceTabInformation(ActiveTabMode TabMode, int TabIndex)
{
    /// The best suitability is rare, so it shares a tab with the second best.
    public bool Has(PositionSuitabilityEnum fit) =>
        TabIndex == (int)ActiveTabNormalCategory.All || TabIndex == Math.Min((int)fit, (int)PositionSuitabilityEnum.DoubleCircle);

    /// <see cref="Position.Group.None"/> for all girls.
    public Position.Group PositionGroup =>
        TabMode == ActiveTabMode.Normal && TabIndex < (int)ActiveTabNormalCategory.All ? Position.Group.Outfielder - TabIndex : Position.Group.None;
}
