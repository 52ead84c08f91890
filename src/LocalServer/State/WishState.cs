using Quorvin.Model.AssortmentOrderGacha;

namespace Quorvin.LocalServer;

/// The nine that the player dreams of. Everything begins anew with every month.
public sealed class WishState
{
    public int month; // counted from year 0
    public int draws;
    public int changes;
    public List<int> invited = []; // by their profiles
    public List<AssortmentCharacterData> nine = [];
}
