/*
 * Holds the bundled films as library data and hands them out by ascending id, whatever their
 * stored order.
 */
namespace Quorvin.Scene;

/// The films that come with the game.
public sealed class MovieList : DataLibrary<MovieList>, IDataLibrary
{
    public static string Path => "Videos/MovieList";

    public List<MovieData> dataList = [];

    public IEnumerable<MovieData> DataList => dataList.OrderBy(film => film.id);
}

public sealed class MovieData
{
    public int id;
    public string title = "", thumbnailPath = "", moviePath = "";
}
