namespace Quorvin.Match.Game.NeoUi;

/// The kind of play that a stage counts on the screen.
public enum EvaluateDisplayPartType { None, HomeRun, SecondBaseSteal }
