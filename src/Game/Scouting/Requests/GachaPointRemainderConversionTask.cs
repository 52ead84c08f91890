using Quorvin.Model;

namespace Quorvin.Network;

/// Turns the scout points that are left into memory pieces.
public class GachaPointRemainderConversionTask(uint pointId)
    : ApiTask<RemainderExchange>(Post, $"/gacha/points/{pointId}/remainder_conversions")
{
    protected override void UpdateModel()
    {
        if (Answer?.memoryPiece is not { } piece) return;
        if (Player.Gacha.Data is { } held) held.memoryPiece = piece;
        Player.Item.AddOrUpdateItem(piece.ToItem());
    }
}
