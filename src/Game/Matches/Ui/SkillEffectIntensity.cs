namespace Quorvin.Match.Game.Ui;

/// How much skills change a chance.
public enum SkillEffectIntensity { None, Low, Moderate, High }
