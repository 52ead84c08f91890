namespace Quorvin.Dialog;

/// A face, or what else of a screen the announcer doesn't stand in front of, whatever she explains.
public class KeptInSight : Component;
