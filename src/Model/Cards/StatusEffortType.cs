namespace Quorvin.Model;

public enum StatusEffortType { UnKnow, Power, Meet, Defence, Agility, BallSpeed, Control, Stamina }
