/*
 * Names the color schemes of Tint; Gray, the first, is the default.
 */
namespace Quorvin.Engine;

public enum Tone { Gray, Sepia, Red, Green, Blue, Invert }
