namespace Quorvin.Model;

/// By what a girl can become better at once.
public enum GrowthStep { None, Awakening, Training, Talent, Worry, Lesson }
