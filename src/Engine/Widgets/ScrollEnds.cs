namespace Quorvin.Engine;

/// What happens where the content of a <see cref="ScrollView"/> ends: nothing, it gives way and springs back, or it stops.
public enum ScrollEnds { Open, Elastic, Clamped }
