/*
 * Shows the names and faces of two girls, each found by her profile ID.
 */
using Quorvin.Characters;

namespace Quorvin.Scene.BuddyAlbum;

public sealed class BuddyPairNameLabel : Component
{
    [Layout] readonly Text primaryName = null!, secondaryName = null!;
    [Layout] readonly Portrait primaryFace = null!, secondaryFace = null!;

    public void Init(int primaryProfileId, int secondaryProfileId)
    {
        Show(primaryProfileId, primaryName, primaryFace);
        Show(secondaryProfileId, secondaryName, secondaryFace);
    }

    static void Show(int profileId, Text name, Portrait face)
    {
        // A profile missing from the table leaves the name empty, while the face is still set from
        // the ID.
        name.Value = Master.CharacterProfile.Get(profileId)?.FullName ?? "";
        face.Person = PersonIds.Of(profileId);
    }
}
