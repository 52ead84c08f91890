namespace Quorvin.Engine;

public readonly record struct Padding(float Left, float Top, float Right, float Bottom);
