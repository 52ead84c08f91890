/*
 * Computes a card's ball speed, accuracy and stamina at a given level. Each Init and Max pair goes
 * through StatusGrowth.CalcCommonStatus, with the Hall of Fame growth for that value.
 */
namespace Quorvin.Model.Master;

/// A card's pitching values at its first and its last level.
[MasterTable("character_pitcher_statuses")]
public class CharacterPitcherStatus : MasterRecord
{
    public int ballSpeedInit;
    public int ballSpeedMax;
    public int accuracyInit;
    public int accuracyMax;
    public int staminaInit;
    public int staminaMax;

    public PitcherStatus At(int level, RarityEnum rarity, bool isHallOfFame, Constants.Character rules)
    {
        // Stays the normal maximum for a Hall of Fame card too, as her status is passed on
        // separately below.
        int levelMax = rules.GetMaxLevel(rarity, isHallOfFame: false);
        var beyond = rules.hallOfFame.growthStatusPerLevel;
        return new()
        {
            ballSpeed = StatusGrowth.CalcCommonStatus(level, levelMax, isHallOfFame, ballSpeedInit, ballSpeedMax, beyond.ballSpeed),
            accuracy = StatusGrowth.CalcCommonStatus(level, levelMax, isHallOfFame, accuracyInit, accuracyMax, beyond.accuracy),
            stamina = StatusGrowth.CalcCommonStatus(level, levelMax, isHallOfFame, staminaInit, staminaMax, beyond.stamina),
        };
    }
}
