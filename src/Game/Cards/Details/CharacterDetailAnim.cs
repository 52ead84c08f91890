/*
 * Plays the three movements of a card's picture: INIT and IN slide it aside, OUT brings it back.
 * OnStarted measures the distance, and InitCharaCardPosition writes it into the first key of each
 * movement, so AnimationInit has to come after OnStarted and before the other two. Play refuses to
 * start a movement while another runs. The back button of the header comes and goes with the
 * movements.
 */
using System.Numerics;

namespace Quorvin.GUI;

/// Slides the picture of a card aside, to make room for what there is to tell, and back into the middle.
public sealed class CharacterDetailAnim : Component
{
    /// <summary>
    /// The values are indexes into animList, so their order must match the list. MAX is the number
    /// of movements.
    /// </summary>
    public enum eANIMID { INIT, IN, OUT, MAX }

    const float ShareAside = -0.25f;

    /// One for each of the movements.
    [Layout] readonly List<AnimPlayer> animList = [];
    [Layout] readonly SceneObject charaCardImg = null!;
    [Layout] readonly Rect uiCanvasRect = null!, uiRightAreaRect = null!;
    [Layout] readonly CommonHeader commonHeader = null!;

    Vector4 aside;

    public bool IsPlaying => animList.Take((int)eANIMID.MAX).Any(player => !player.IsEnd());

    AnimPlayer Player(eANIMID id) => animList[(int)id];

    protected override void OnStarted()
    {
        var init = Player(eANIMID.INIT);
        for (int i = 0; i < init.animKeys.Count; i++) init.InitFirstFrame(i);
        if (commonHeader.CommonBackButton.Get<AnimBase>() is { } entry)
        {
            entry.SuppressionPlayOnStart();
            // The button's entry now begins with key 1 of INIT instead of on its own at the start.
            init.SetOnEnterTween(1, commonHeader.CommonBackButton.PlayOnce);
        }
        var parent = charaCardImg.Parent!.Rect;
        // A quarter of the way between the two left edges, towards the left: if they are 800
        // apart, the card moves by -200.
        aside = new(ShareAside * (LeftIn(parent, uiRightAreaRect) - LeftIn(parent, uiCanvasRect)), 0, 0, 0);
    }

    /// <summary>
    /// The left edge lies pivot times size before the pivot: with a width of 400 and a pivot of
    /// 0.5, at -200. The way over the screen brings areas with different parents into the same
    /// space.
    /// </summary>
    static float LeftIn(Rect parent, Rect area) => parent.ToLocal(area.ToScreen(-area.Pivot * area.Size)).X;

    public void InitCharaCardPosition()
    {
        var init = Player(eANIMID.INIT);
        MoveCard(init, Vector4.Zero, aside);
        MoveCard(Player(eANIMID.IN), Vector4.Zero, aside);
        init.InitFirstFrame(init.animKeys.Count - 1);
        init.InitFirstFrame(1);
        MoveCard(Player(eANIMID.OUT), aside, Vector4.Zero);
    }

    void MoveCard(AnimPlayer player, Vector4 from, Vector4 to)
    {
        var key = player.animKeys[0].Copy(false);
        (key.theObject, key.tweenFrom, key.tweenTo) = (charaCardImg, from, to);
        player.animKeys[0] = key;
    }

    public void AnimationInit(Action? onEnd)
    {
        InitCharaCardPosition();
        Play(eANIMID.INIT, onEnd);
    }

    public void AnimationIn(Action? onEnd)
    {
        // A refused movement must not touch the button, which belongs to the movement still
        // running.
        if (!Play(eANIMID.IN, onEnd)) return;
        commonHeader.CommonBackButton.Object.Active = true;
        commonHeader.CommonBackButton.PlayOnce();
    }

    public void AnimationOut(Action? onEnd)
    {
        // The button disappears when the movement starts, not when it ends.
        if (Play(eANIMID.OUT, onEnd)) commonHeader.CommonBackButton.Object.Active = false;
    }

    // One movement at a time.
    bool Play(eANIMID id, Action? onEnd)
    {
        Player(id).SetOnEndAll(() => onEnd?.Invoke());
        if (IsPlaying) return false;
        Player(id).PlayAll();
        return true;
    }
}
