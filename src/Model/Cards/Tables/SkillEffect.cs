/*
 * Describes when a skill triggers, whom it affects, how probable it is and what it does.
 */
namespace Quorvin.Model.Master;

[MasterTable("skill_effects")]
public class SkillEffect : MasterRecord
{
    public int trigger;
    public bool passive;
    public int numberOfEffectTimes;
    public int effectSide;
    public int effectTo;
    public int probability;
    public int condition1;
    public int condition2;
    public int condition3;
    /// <summary>
    /// Types and values belong together by their number: effectValue1 goes with effectType1, and so
    /// on up to 5.
    /// </summary>
    public string effectType1 = "";
    public int effectValue1;
    public string effectType2 = "";
    public int effectValue2;
    public string effectType3 = "";
    public int effectValue3;
    public string effectType4 = "";
    public int effectValue4;
    public string effectType5 = "";
    public int effectValue5;
}
