/*
 * Holds the photo stacks; while null, PlayerMemorialPhotoController adopts the first list it gets.
 */
namespace Quorvin.Model;

public class PlayerMemorialPhoto
{
    public List<MemorialPhoto>? memorialPhotos;
}
