namespace Quorvin.Manager;

/// The pictures on the screen of the club room's computer.
public sealed class ClubRoomPCMovieImageLibrary : DataLibrary<ClubRoomPCMovieImageLibrary>, IDataLibrary
{
    public static string Path => "Map/Data/ClubRoomPCMovieImageLibrary";

    public List<string> imagePaths = [];

    public IReadOnlyList<string> ImagePaths => imagePaths;
}
