namespace Quorvin.Dialog;

/// Stands at a button, or around it, that costs something at once. A press that ends what the announcer says never counts for it.
public sealed class Spends : KeptInSight;
