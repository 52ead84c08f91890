/*
 * World.Start runs the hooks of each moment around loading the first scene.
 */
namespace Quorvin.Engine;

public enum StartUp { BeforeFirstScene, AfterFirstScene }
