namespace Quorvin.Model.Master;

[MasterTable("character_memorial_link_episodes")]
public class CharacterMemorialLinkEpisode : MasterRecord
{
    public int characterMemorialLinkId;
    public int level;
    public int episodeId;

    public Episode? Episode => Manager.Master.Episode.Get(episodeId);
}
