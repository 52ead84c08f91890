namespace Quorvin.Scene.MatchSetting;

/// Whether the player wants to be asked before an at-bat.
public enum StopWish { No, IfWorth, Always }
