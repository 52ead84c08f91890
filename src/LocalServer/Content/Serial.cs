using System.Globalization;
using Quorvin.Model.Master;

namespace Quorvin.LocalServer;

/// A code that gives rewards once. Times are Unix seconds.
[ServerTable("server/serials.csv")]
public sealed class Serial : MasterRecord
{
    public string code = "";
    public long from;
    public long until;
    public string rewards = ""; // such as "Item::GachaTicket/1/2", separated by spaces

    public IEnumerable<SerialReward> Rewards =>
        from reward in rewards.Split(' ')
        let parts = reward.Split('/')
        select new SerialReward { giftableType = parts[0], giftableId = Number(parts[1]), quantity = Number(parts[2]) };

    static int Number(string text) => int.Parse(text, CultureInfo.InvariantCulture);
}
