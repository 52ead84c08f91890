/*
 * Names the kinds of effort, with Unknown as the default value that has no field in StatusEffort.
 */
namespace Quorvin.Model;

public enum StatusEffortType { Unknown, Power, Meet, Defence, Agility, BallSpeed, Control, Stamina }
