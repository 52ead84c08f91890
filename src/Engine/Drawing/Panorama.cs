namespace Quorvin.Engine;

/// Content below it is visible in the whole window, even completely beside the screen.
public sealed class Panorama : Component;
