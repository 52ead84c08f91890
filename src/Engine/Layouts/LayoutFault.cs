/*
 * Joins a mistake to its place, printed as "file:line: message".
 */
namespace Quorvin.Engine;

public readonly record struct LayoutFault(string File, int Line, string What)
{
    public override string ToString() => $"{File}:{Line}: {What}";
}
