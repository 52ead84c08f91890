namespace Quorvin.Match.AtBatDrama;

/// The kinds of chances that the grid can show.
public sealed class GridTypeLibrary : DataLibrary<GridTypeLibrary>, IDataLibrary
{
    public static string Path => "Match/GridTypeLibrary";

    public List<GridType> types = [];

    public sealed class GridType
    {
        public int code;           // the code of the match scripts
        public string key = "";    // the text key of what is counted; empty for the whole at-bat
    }

    public GridType? Get(int code) => types.Find(type => type.code == code);
}
