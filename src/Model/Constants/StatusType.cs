/*
 * Holds the server's number for each status, which ConstantsTypeHelper matches to names. The
 * numbers must differ, since the first equal field wins there. The control field is looked up
 * under "Accuracy".
 */
namespace Quorvin.Model.Constants;

public class StatusType
{
    public int meet;
    public int power;
    public int agility;
    public int defence;
    public int ballSpeed;
    public int control;
    public int stamina;
    public int throwing;
    public int baseStealing;
    public int baseRunning;
    public int leadership;
    public int resiliency;
    public int stretch;
    public int sharpness;
    public int quick;
    public int willpower;
    public int durability;
    public int lucky;
    public int intelligence;
    public int skillGradeRank;
    public int trustRank;
    public int trustLevel;
}
