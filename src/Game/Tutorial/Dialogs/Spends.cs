namespace Quorvin.Dialog;

/// Marks a button, or an object around it, that costs something at once. A press that closes an explanation triggers it only if the
/// pointer has moved there for that.
public sealed class Spends : KeptInSight;
