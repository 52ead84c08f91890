/*
 * Turns the rewards of a drama into colored text lines and queues them as a single backlog entry.
 * Append goes through points, bonds and boxes in a fixed order, and its local functions collect
 * the lines in one shared StringBuilder. Amounts of 0 leave no line, and without any line nothing
 * is queued.
 */
using System.Text;

namespace Quorvin.Dirarorev;

/// Adds the rewards to the backlog.
public static class DirarorevRewardLog
{
    const string Gain = "#ffa500", Loss = "#00ffff";

    public static void Append(SuccessRewardData rewardData)
    {
        var (points, bonds, boxes) = (rewardData.RewardPoints, rewardData.BondsEvidenceAmount, rewardData.TreasureBoxAmount);
        var lines = new StringBuilder();
        AddPoints(points.Power, "Power");
        AddPoints(points.Speed, "Speed");
        AddPoints(points.Technique, "Technique");
        Add(bonds.Power, "BondsEvidencePower");
        Add(bonds.Speed, "BondsEvidenceSpeed");
        Add(bonds.Technique, "BondsEvidenceTechnique");
        Add(boxes.Gold, "TreasureBoxGold");
        Add(boxes.Silver, "TreasureBoxSilver");
        Add(boxes.Bronze, "TreasureBoxBronze");
        if (lines.Length > 0) DirarorevManager.I?.EnqueueLog(lines.ToString().TrimEnd('\n'));

        void AddPoints(int change, string kind)
        {
            // Points can fall: -30 for Power becomes PointDownPower with the number 30 in the loss
            // color. Bonds and boxes go straight to Add, which drops negative amounts.
            if (change < 0) Line(change, $"PointDown{kind}");
            else Add(change, $"PointUp{kind}");
        }

        void Add(int amount, string what)
        {
            if (amount > 0) Line(amount, what);
        }

        void Line(int amount, string what) =>
            lines.Append($"<color={(amount > 0 ? Gain : Loss)}>{Localize.I.Format($"DirarorevLog{what}", Math.Abs(amount))}</color>\n");
    }
}
