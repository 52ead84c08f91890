/*
 * Gives access to what the school has collected, and to its missions, scouting, wishes, stamps and
 * presents, each in a document of its own. A property looks its document up by name at each access
 * and keeps no copy here.
 */
namespace Quorvin.LocalServer;

public sealed partial class Save
{
    public OwnedIds Epithets => documents.Get<OwnedIds>("epithets");
    public TrophyShelf Trophies => documents.Get<TrophyShelf>("trophies");
    public OwnedIds ExtraStories => documents.Get<OwnedIds>("extra-stories");
    /// <summary>
    /// Several properties share the type OwnedIds, so only the document name keeps their ids apart.
    /// </summary>
    internal OwnedIds ReadStories => documents.Get<OwnedIds>("read-stories");

    /// By the ids of the former drawbacks.
    internal OwnedIds SettledWorries => documents.Get<OwnedIds>("settled-worries");

    public OwnedIds ExtraVoices => documents.Get<OwnedIds>("extra-voices");
    public PhotoAlbum Photos => documents.Get<PhotoAlbum>("photos");
    internal MissionState Missions => documents.Get<MissionState>("missions");
    internal ScoutState Scouting => documents.Get<ScoutState>("scouting");
    internal WishState Wishes => documents.Get<WishState>("wishes");
    internal StampState Stamps => documents.Get<StampState>("stamps");
    internal PresentBox Presents => documents.Get<PresentBox>("presents");
}
