/*
 * Computes a card's four batting and fielding values at a given level. Each Init and Max pair goes
 * through StatusGrowth.CalcCommonStatus, together with the level, the rarity's maximum level and
 * the Hall of Fame growth for that value.
 */
namespace Quorvin.Model.Master;

/// A card's batting and fielding values at its first and its last level.
[MasterTable("character_fielder_statuses")]
public class CharacterFielderStatus : MasterRecord
{
    public int meetInit;
    public int meetMax;
    public int powerInit;
    public int powerMax;
    public int agilityInit;
    public int agilityMax;
    public int defenceInit;
    public int defenceMax;

    public FielderStatus At(int level, RarityEnum rarity, bool isHallOfFame, Constants.Character rules)
    {
        // The normal maximum is used even for a Hall of Fame card; whether she is one is passed on
        // separately below.
        int levelMax = rules.GetMaxLevel(rarity, isHallOfFame: false);
        var beyond = rules.hallOfFame.growthStatusPerLevel;
        return new()
        {
            meet = StatusGrowth.CalcCommonStatus(level, levelMax, isHallOfFame, meetInit, meetMax, beyond.meet),
            power = StatusGrowth.CalcCommonStatus(level, levelMax, isHallOfFame, powerInit, powerMax, beyond.power),
            agility = StatusGrowth.CalcCommonStatus(level, levelMax, isHallOfFame, agilityInit, agilityMax, beyond.agility),
            defence = StatusGrowth.CalcCommonStatus(level, levelMax, isHallOfFame, defenceInit, defenceMax, beyond.defence),
        };
    }
}
