/*
 * Gives a founded school generated photos and opens their scene; KeepScrolling can then move the
 * list. Photo derives each one from its number, so equal amounts give equal photos.
 */
using Quorvin.Engine;
using Quorvin.Manager;
using Quorvin.Model;
using Quorvin.Scene;

namespace Quorvin.Workbench;

/// The photos of a school that has collected many.
static class PhotoWall
{
    const int Girls = 60, Positions = 9, Levels = 5, FirstTree = 8100;

    public static void Enter(int amount)
    {
        Club.Found();
        Player.MemorialPhoto.Set(new() { memorialPhotos = [.. Enumerable.Range(0, amount).Select(Photo)] });
        Player.MemorialLink.Set(new() { memorialLinks = [] });
        MemorialPhotoScene.ChangeScene();
    }

    /// Scrolls through all of them and back, as fast as the wheel allows.
    public static void KeepScrolling(World world)
    {
        const int Speed = 1500;
        world.Callbacks.Add(() =>
        {
            if (world.Scenes.Find<PhotoList>()?.Object.InChildren<ScrollView>()?.Content is not { } content) return;
            // There and back is twice the way: with 3000 to scroll, 4500 gone puts the list at
            // 1500 again.
            float way = content.Height - Screen.Height, gone = (float)(world.Time * Speed % (2 * way));
            content.Position = content.Position with { Y = Math.Min(gone, 2 * way - gone) };
        });
    }

    /// <summary>
    /// Sixty photos in a row go to sixty girls, as 7 and 60 share no factor. number / Girls shifts
    /// the level from round to round; without it a girl would keep hers, 60 being a multiple of 5.
    /// Number 60 gives the skill 81072.
    /// </summary>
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
