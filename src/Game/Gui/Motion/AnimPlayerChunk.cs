/*
 * Runs one tween of a position, edges, scale, rotation or colour through the states IDLE, DELAY
 * and TWEEN. Play arms it; MainUpdate, which the player calls in each frame while it is playing,
 * counts the delay and then advances until the eased share reaches 1. Values travel as a Vector4
 * whose meaning depends on animType, and Get and Set translate it.
 */
using System.Numerics;
using SkiaSharp;

namespace Quorvin.GUI;

/// One movement of an <see cref="AnimPlayer"/>. It adds to whatever else moves the same thing.
public sealed class AnimPlayerChunk
{
    enum eSTATE { IDLE, DELAY, TWEEN }

    eSTATE thisState;
    /// <summary>
    /// movedShare is the part of the way already added to the object, so that each step adds only
    /// the difference.
    /// </summary>
    float delayCounter, timeNow, movedShare;
    Action? cbFuncOnTween, cbFuncOnEnd;

    [Layout] public SceneObject? theObject;
    [Layout] public AnimPlayer.eANIMTYPE animType;
    [Layout] public float animDuration, animEase = 1, animDelay;
    [Layout] public AnimDuration.EaseType easeType;
    [Layout] public bool isReverse;
    [Layout] public Vector4 tweenFrom, tweenTo;

    Vector4 Start => isReverse ? tweenTo : tweenFrom;
    Vector4 Way => isReverse ? tweenFrom - tweenTo : tweenTo - tweenFrom;

    /// A thing that is gone has nothing left to do.
    public bool IsEnd() => thisState == eSTATE.IDLE || !theObject.Alive();

    public void OnEnterTween(Action action) => cbFuncOnTween = action;
    public void OnEndTween(Action action) => cbFuncOnEnd = action;

    /// The movement as it was written, or with the flag as it is right now.
    public AnimPlayerChunk Copy(bool bAlsoCopyPrivateVars)
    {
        // The clone is shallow: the copy moves the same object as this one.
        var copy = (AnimPlayerChunk)MemberwiseClone();
        if (!bAlsoCopyPrivateVars)
            (copy.thisState, copy.delayCounter, copy.timeNow, copy.movedShare, copy.cbFuncOnTween, copy.cbFuncOnEnd) = (eSTATE.IDLE, 0, 0, 0, null, null);
        return copy;
    }

    public void Play()
    {
        if (thisState != eSTATE.IDLE) return;
        (thisState, movedShare) = (eSTATE.DELAY, 0);
        // Without a delay the start value is set now, not at the next update, so the object isn't
        // seen at its old place. With a delay it stays where it is until that is over.
        if (animDelay <= 0) InitFirstFrame();
    }

    public void InitFirstFrame()
    {
        if (theObject.Alive()) Set(theObject, Start);
    }

    public void MainUpdate()
    {
        if (!theObject.Alive()) return;
        if (thisState == eSTATE.DELAY)
        {
            if (delayCounter < animDelay)
            {
                delayCounter += World.Current.Delta;
                return;
            }
            (thisState, delayCounter) = (eSTATE.TWEEN, 0);
            if (animDelay > 0) InitFirstFrame();
            cbFuncOnTween?.Invoke();
        }
        else if (thisState == eSTATE.TWEEN)
        {
            // The share is taken before the time advances, so a tween with a duration begins at
            // share 0, and one without ends in a single step. With a way of 100, shares of 0.25
            // and then 0.4 add 25 and then 15.
            float share = AnimDuration.TweenEase(timeNow, animDuration, animEase, easeType);
            // The small steps of a colour would be lost between its 256 shades.
            Set(theObject, animType == AnimPlayer.eANIMTYPE.COLOR ? Start + Way * share : Get(theObject) + Way * (share - movedShare));
            movedShare = share;
            timeNow += World.Current.Delta;
            if (share < 1) return;
            (thisState, timeNow) = (eSTATE.IDLE, 0);
            // The state is already IDLE here, so the callback can call Play again.
            cbFuncOnEnd?.Invoke();
        }
    }

    /// <summary>
    /// Colour has no case because MainUpdate computes it from Start without reading it back.
    /// </summary>
    Vector4 Get(SceneObject thing)
    {
        var rect = thing.Rect;
        return animType switch
        {
            AnimPlayer.eANIMTYPE.MOVE or AnimPlayer.eANIMTYPE.MOVE_ANCHOR => new(rect.Position, 0, 0),
            AnimPlayer.eANIMTYPE.MOVE_LEFTTOPRIGHTBOTTOM => new(rect.OffsetMin.X, -rect.OffsetMax.Y, -rect.OffsetMax.X, rect.OffsetMin.Y),
            AnimPlayer.eANIMTYPE.SCALE => new(rect.Scale, 0, 0),
            AnimPlayer.eANIMTYPE.ROTATION => new(0, 0, rect.Rotation, 0),
            _ => default,
        };
    }

    void Set(SceneObject thing, Vector4 value)
    {
        var rect = thing.Rect;
        switch (animType)
        {
            case AnimPlayer.eANIMTYPE.MOVE or AnimPlayer.eANIMTYPE.MOVE_ANCHOR: rect.Position = new(value.X, value.Y); break;
            // Must mirror the order and signs in Get: left, top, right, bottom. A right of 20 and
            // a top of 10 become an OffsetMax of (-20, -10).
            case AnimPlayer.eANIMTYPE.MOVE_LEFTTOPRIGHTBOTTOM: (rect.OffsetMin, rect.OffsetMax) = (new(value.X, value.W), new(-value.Z, -value.Y)); break;
            case AnimPlayer.eANIMTYPE.SCALE: rect.Scale = new(value.X, value.Y); break;
            case AnimPlayer.eANIMTYPE.ROTATION: rect.Rotation = value.Z; break;
            case AnimPlayer.eANIMTYPE.COLOR when thing.Get<Image>() is { } image: image.Colour = Colour(value); break;
        }
    }

    static SKColor Colour(Vector4 shares)
    {
        // Clamping first keeps the casts within a byte, and the added half rounds: 0.5 gives 127.5
        // + 0.5 = 128.
        var bytes = Vector4.Clamp(shares, Vector4.Zero, Vector4.One) * 255 + new Vector4(0.5f);
        return new((byte)bytes.X, (byte)bytes.Y, (byte)bytes.Z, (byte)bytes.W);
    }
}
