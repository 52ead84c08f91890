namespace Quorvin.Engine;

/// What happens at the ends of a <see cref="ScrollView"/>: nothing, the content springs back, or it stops.
public enum ScrollEnds { Open, Elastic, Clamped }
