namespace Quorvin.Scene.Stair;

/// The side of a symbol at which a road begins or ends.
public enum Port { Top, Bottom, Left, Right }
