namespace Quorvin.Engine;

/// What is below it shows in the whole window, also where a wide one reaches beyond the screen.
public sealed class Panorama : Component;
