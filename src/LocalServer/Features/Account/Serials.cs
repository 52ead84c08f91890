/*
 * Looks up a code in the table of serials, records it in the save and gives its rewards. The first
 * check that fails decides the reason for the refusal, and nothing is recorded before all have
 * passed.
 */
namespace Quorvin.LocalServer;

/// Exchanges codes from the notices for presents, each once.
sealed class Serials : Feature
{
    const int CodeLength = 16;

    public Serials() => Patch("/serials", Redeem);

    static Model.Serials Redeem(Call c)
    {
        string code = c.Text("code").ToUpperInvariant();
        Refusal.Unless(code.Length == CodeLength, Reason.IncompleteSerial);
        // The input is in upper case by now, so a lower-case code in the table would never match.
        var serial = c.Content.Table<Serial>().FirstOrDefault(serial => serial.code == code) ?? throw new Refusal(Reason.UnknownSerial);
        Refusal.Unless(c.Now >= serial.from, Reason.EarlySerial);
        Refusal.Unless(c.Now < serial.until, Reason.EndedSerial);
        Refusal.Unless(!c.Save.Redeemed.codes.Contains(code), Reason.UsedSerial);
        c.Save.Redeemed.codes.Add(code);
        // Rewards creates new objects on each enumeration; the list keeps one set for giving and
        // answering.
        var rewards = serial.Rewards.ToList();
        foreach (var reward in rewards) LocalServer.Rewards.Give(c, reward.giftableType, reward.giftableId, reward.quantity);
        return new() { rewards = rewards };
    }
}
