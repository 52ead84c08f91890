namespace Quorvin.Scene.Stair;

/// The side of a symbol where a road starts or ends.
public enum Port { Top, Bottom, Left, Right }
