/*
 * Names the horizontal and vertical positions that content can be aligned to.
 */
namespace Quorvin.Engine;

public enum Across { Left, Center, Right }
public enum Down { Top, Middle, Bottom }
