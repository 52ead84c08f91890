using Quorvin.Model;

namespace Quorvin.Network;

/// The chapters that suit a girl.
public class CharacterRecommendEpisodeTask(int profileId)
    : ApiTask<CharacterRecommendEpisodeList>(Get, $"/orivelle_stairs/profiles/{profileId}/chapters/recommend_chapters")
{
    public CharacterRecommendEpisodeList? Result => Answer;
}
