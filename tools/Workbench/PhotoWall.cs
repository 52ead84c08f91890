using System.Collections;
using Quorvin.Manager;
using Quorvin.Model;
using Quorvin.Scene;

namespace Quorvin.Workbench;

/// The photos of a school that has collected many.
static class PhotoWall
{
    const int Girls = 60, Positions = 9, Levels = 5, FirstTree = 8100;

    public static IEnumerator Enter(int amount)
    {
        while (SceneManager.I.History.Count == 0) yield return null;
        Club.Found();
        Player.MemorialPhoto.Set(new() { memorialPhotos = [.. Enumerable.Range(0, amount).Select(Photo)] });
        Player.MemorialLink.Set(new() { memorialLinks = [] });
        MemorialPhotoScene.ChangeScene();
    }

    static MemorialPhoto Photo(int number) => new()
    {
        id = (ulong)number + 1,
        characterProfileId = number * 7 % Girls + 1,
        skillId = (FirstTree + number % Positions + 1) * 10 + (number + number / Girls) % Levels + 1,
        canMixer = number % 6 != 0,
        amount = number % 5 == 2 ? 3 : 1,
        NewFlag = number % 17 == 8,
    };
}
