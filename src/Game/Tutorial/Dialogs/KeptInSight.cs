namespace Quorvin.Dialog;

/// Marks a face or another object that the announcer must never cover.
public class KeptInSight : Component;
