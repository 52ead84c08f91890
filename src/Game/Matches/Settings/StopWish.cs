namespace Quorvin.Scene.MatchSetting;

/// Whether she wants to be asked before an at-bat.
public enum StopWish { No, IfWorth, Always }
