namespace Quorvin.Engine;

/// Marks a field or property that layout files fill by its name before the component is created.
/// Copies take these values along and nothing else.
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property)]
public sealed class LayoutAttribute : Attribute;
