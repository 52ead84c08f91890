namespace Quorvin.Engine;

/// Marks a field or property that layout files set by its name before the component is created. Only these values are copied with
/// a component.
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property)]
public sealed class LayoutAttribute : Attribute;
