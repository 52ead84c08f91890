using Quorvin.Model.AssortmentOrderGacha;

namespace Quorvin.LocalServer;

/// The player's dream nine. Everything is reset each month.
public sealed class WishState
{
    public int month; // months since the year 0
    public int draws;
    public int changes;
    public List<int> invited = []; // by profile id
    public List<AssortmentCharacterData> nine = [];
}
