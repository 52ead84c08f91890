namespace Quorvin.Match.Game.NeoUi;

/// What a half inning is about: one run, a big inning, or the match where neither of them is enough.
public enum Aim { Run, BigInning, Win }
