namespace Quorvin.Scene.MatchResult;

/// Where a team does better what has cost it a match.
public enum Remedy { NextMatch, Training, TrainingTogether, Scouting }
