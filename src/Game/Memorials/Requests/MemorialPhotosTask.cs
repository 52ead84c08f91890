/*
 * Fetches the photos and hands the whole answer to the player's data.
 */
using Quorvin.Model;

namespace Quorvin.Network.MemorialPhoto;

/// The player's photographs.
public class MemorialPhotosTask() : ApiTask<PlayerMemorialPhoto>(Get, "/memorial_photos")
{
    protected override void UpdateModel() => Player.MemorialPhoto.Set(Answer);
}
