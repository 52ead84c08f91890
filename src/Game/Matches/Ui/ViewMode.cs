namespace Quorvin.Match.Game.Ui;

/// The side that a display shows.
public enum ViewMode { Player, Opponent }
