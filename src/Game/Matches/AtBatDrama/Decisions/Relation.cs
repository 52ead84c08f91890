namespace Quorvin.Match.AtBatDrama;

/// Compares an observed value with one that is wanted.
public static class Relation
{
    public enum RelationType { GT, EQ, LT }

    public static readonly Dictionary<RelationType, Func<int, int, bool>> RelationTable = new()
    {
        [RelationType.GT] = (observed, wanted) => observed > wanted,
        [RelationType.EQ] = (observed, wanted) => observed == wanted,
        [RelationType.LT] = (observed, wanted) => observed < wanted,
    };
}
