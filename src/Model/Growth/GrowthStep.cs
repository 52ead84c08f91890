namespace Quorvin.Model;

/// The kinds of possible improvements.
public enum GrowthStep { None, Awakening, Training, Talent, Worry, Lesson }
