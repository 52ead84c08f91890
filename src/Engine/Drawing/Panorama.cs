namespace Quorvin.Engine;

/// What is below it shows in the whole window, also when it lies wholly beside the screen.
public sealed class Panorama : Component;
