/*
 * Root of the player's scouting data; PlayerGachaController searches it and replaces its
 * conversions by pointId.
 */
using Quorvin.Model.AssortmentOrderGacha;

namespace Quorvin.Model;

public class PlayerGacha
{
    public List<Gacha> gachas = [];
    public List<GachaConversion> conversions = [];
    public List<RemainderConversion> remainderConversions = [];
    public MemoryPiece? memoryPiece;
}
