/*
 * Records one plate appearance, with players and skills as plain ids, the pitch and the result.
 * The ballistic and the situation afterwards may be null.
 */
namespace Quorvin.Model;

public class MatchAtBat
{
    public ulong pitcherId;
    public ulong hitterId;
    public List<int> pitcherSkillIds = [];
    public List<int> hitterSkillIds = [];
    public List<int> baseStealCharacterSkillIds = [];
    public float ballSpeed;
    public int breakingBallId;
    public MatchBallistic? ballistic;
    public int result;
    public MatchGameSituation? afterGameSituation;
}
