namespace Quorvin.Dialog;

/// Marks a button, or an object around it, that costs something at once. A press that closes an explanation never triggers it.
public sealed class Spends : KeptInSight;
