namespace Quorvin.Dialog;

/// Stands beside a button that costs something at once. A press that ends what the announcer says never counts for it.
public sealed class Spends : KeptInSight;
