namespace Quorvin.Match.Game.NeoUi;

/// What a stage counts before the player's eyes.
public enum EvaluateDisplayPartType { None, HomeRun, SecondBaseSteal }
