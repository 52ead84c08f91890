namespace Quorvin.Model.Master;

public class CharacterMemorialLinkEpisode : MasterRecord
{
    public int characterMemorialLinkId;
    public int level;
    public int episodeId;

    public Episode? Episode => Manager.Master.Episode.Get(episodeId);
}

public class CharacterMemorialLinkEpisodeContainer : ArrayContainer<CharacterMemorialLinkEpisode>;
