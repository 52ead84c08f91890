/*
 * Names the four directions that a SwipeDetector can listen for.
 */
namespace Quorvin.GUI;

public enum SwipeDirection { Up, Down, Right, Left }
