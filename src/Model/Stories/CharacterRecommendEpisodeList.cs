/*
 * Wraps the recommended chapters in a list that is never null initially.
 */
namespace Quorvin.Model;

public class CharacterRecommendEpisodeList
{
    public List<CharacterRecommendEpisode> chapters = [];
}
