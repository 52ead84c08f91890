/*
 * Describes a row of breaking_balls: a pitch's title, its correction of the ball speed and five
 * increases for outcomes.
 */
namespace Quorvin.Model.Master;

[MasterTable("breaking_balls")]
public class BreakingBall : MasterRecord
{
    public string title = "";
    public int ballSpeedCorrection;
    public float grounderIncrease;
    public float strikeoutIncrease;
    public float fourballIncrease;
    public float infieldIncrease;
    public float flyIncrease;
}
