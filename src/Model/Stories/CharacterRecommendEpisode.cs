/*
 * Holds a chapter's unlock state, its optional unlock condition and its bonus expiry.
 */
namespace Quorvin.Model;

public class CharacterRecommendEpisode
{
    public int chapterId;
    public bool unlocked;
    public long bonusExpireAt;
    public OrivelleStairs.UnlockCondition? unlockCondition;
}
