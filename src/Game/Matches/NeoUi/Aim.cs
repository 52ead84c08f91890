namespace Quorvin.Match.Game.NeoUi;

/// What a half inning is about: one run, or a big inning.
public enum Aim { Run, BigInning }
