namespace Quorvin.Match.AtBatDrama;

/// What the grid can tell the chance of.
public sealed class GridTypeLibrary : DataLibrary<GridTypeLibrary>, IDataLibrary
{
    public static string Path => "Match/GridTypeLibrary";

    public List<GridType> types = [];

    public sealed class GridType
    {
        public int code;           // of the match scripts
        public string key = "";    // of what it counts, empty for the whole at-bat
    }

    public GridType? Get(int code) => types.Find(type => type.code == code);
}
