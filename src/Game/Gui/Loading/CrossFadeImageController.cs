/*
 * Shows one picture at a time, using two images that swap roles. Enabling joins the local and the
 * bundled lists and shows a first picture without a fade. For each turn, Show lets Next choose an
 * entry, puts it on backImage at full opacity, and moves and fades the old one away on frontImage.
 * CurrentCharacterProfileId changes as the fade starts, and disabling empties both images.
 */
using System.Numerics;

namespace Quorvin.GUI;

/// Pictures of the girls to look through during a download.
public sealed class CrossFadeImageController : Component
{
    public enum MoveDirection { Here, Right, Left }

    const string
        LoadingImageResourcesLocalPath = "LoadingImage/LoadingImageResourcesLocal",
        LoadingImageResourcesAssetbundlePath = "LoadingImage/LoadingImageResources";

    [Layout] readonly float fadeTime = 0.5f, moveHorizontal = 50;
    [Layout] LoadingPicture frontImage = null!, backImage = null!;

    List<LoadingImageResources.ResourceSet> resources = [];
    Tween? moving;
    int currentIndex;

    public int CurrentCharacterProfileId { get; private set; }

    protected override void OnEnabled()
    {
        // Joins into a new object because Join appends, which would lengthen a loaded list on each
        // enabling.
        var all = new LoadingImageResources();
        foreach (string path in new[] { LoadingImageResourcesLocalPath, LoadingImageResourcesAssetbundlePath })
            if (ResourceManager.I.LoadObject<LoadingImageResources>(path) is { } found) all.Join(found);
        (resources, currentIndex) = (all.resources, 0);
        Show(MoveDirection.Here);
    }

    protected override void OnDisabled()
    {
        moving?.Kill();
        // An unfinished fade left here would make Show refuse the first picture at the next
        // enabling.
        moving = null;
        resources = [];
        frontImage.Show(null, 0);
        backImage.Show(null, 0);
    }

    public void FadeRight() => Show(MoveDirection.Right);
    public void FadeLeft() => Show(MoveDirection.Left);

    public void Show(MoveDirection direction)
    {
        // The fade is checked first because Next already moves currentIndex. A request during a
        // fade is dropped, not queued.
        if (moving is { Done: false } || Next(direction) is not { } next) return;
        // The old picture has to fade out on top of the new one.
        (frontImage, backImage) = (backImage, frontImage);
        frontImage.Object.SiblingIndex = backImage.Object.SiblingIndex + 1;
        Reset(frontImage);
        // This image was the one that moved and faded out last time, so its position and alpha
        // have to be restored.
        Reset(backImage);
        backImage.Show(ResourceManager.I.LoadObject<Picture>(next.texture), next.profileId);
        CurrentCharacterProfileId = next.profileId;
        if (direction == MoveDirection.Here)
        {
            frontImage.Show(null, 0);
            return;
        }
        frontImage.Rect.MoveTo(new(direction == MoveDirection.Right ? -moveHorizontal : moveHorizontal, 0), fadeTime);
        moving = frontImage.Get<Group>()!.FadeTo(0, fadeTime);
    }

    static void Reset(LoadingPicture picture)
    {
        picture.Rect.Position = Vector2.Zero;
        picture.Get<Group>()!.Alpha = 1;
    }

    // Prefers a girl whose voice is available. During the very first download there is none.
    LoadingImageResources.ResourceSet? Next(MoveDirection direction)
    {
        int count = resources.Count, step = direction == MoveDirection.Left ? -1 : 1, first = direction == MoveDirection.Here ? 0 : step;
        int? silent = null;
        for (int i = 0; i < count; i++)
        {
            // The second remainder keeps the index positive: going left from 0 among 5 pictures,
            // -1 % 5 is -1, plus 5 gives 4.
            int index = ((currentIndex + first + i * step) % count + count) % count;
            if (ResourceManager.I.LoadObject<Picture>(resources[index].texture) == null) continue;
            if (AudioManager.I.CanPlayVoiceSystem(resources[index].profileId)) return resources[currentIndex = index];
            // Remembers the nearest picture without a voice but searches on. If 1 is silent and 2
            // has a voice, going right from 0 skips to 2.
            silent ??= index;
        }
        // Null if no picture could be loaded, in which case Show leaves everything as it is.
        return silent is { } shown ? resources[currentIndex = shown] : null;
    }
}
