namespace Quorvin.Match.AtBatDrama;

/// How the grid paints each of its types.
public sealed class GridColorLibrary : DataLibrary<GridColorLibrary>, IDataLibrary
{
    public static string Path => "Match/GridColorLibrary";

    public List<GridTypeToColors> gridTypeToColorsList = [];

    public sealed class GridTypeToColors
    {
        public int gridType;           // a code of the match scripts
        public string titleKey = "";
        public List<string> colors = []; // one for each value that the scripts give
        public string? walkColor;      // of the ring around them, where walks are told from hits
        public string defaultColor = "";
        public bool isForField;        // what it shows is good for the side in the field
    }

    public GridTypeToColors? GetGridColors(int gridType) => gridTypeToColorsList.Find(entry => entry.gridType == gridType);
}
