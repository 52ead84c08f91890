/*
 * Shows one partner as a plate that slides in from the left, with a gauge for her bond. Init sets
 * her up with an empty gauge; UpdatePartner then fills it over several frames and has to be run as
 * a coroutine. Pickup previews a gain without changing the points. Movements go through Slide,
 * which remembers the wanted place, and gauge changes go through SetGauge, which remembers the
 * points as the start of the next filling.
 */
using System.Collections;
using System.Numerics;
using Quorvin.Success.Data;

namespace Quorvin.SuccessCardGame.UI;

/// A girl who practices with the team: her bond with it, and how long she stays.
public sealed class PracticePartner : Component
{
    const int LastDays = 3;
    const float SlideTime = 0.2f, PickupShift = 24, FillSpeed = 40, FastFillSpeed = 60;

    [Layout] readonly Gauge intimacy = null!, ahead = null!;
    [Layout] readonly Text level = null!, remainTurnCount = null!, days = null!, partnerName = null!;
    [Layout] readonly Shape typeFrame = null!;
    [Layout] readonly Image practiceType = null!, characterIcon = null!;
    [Layout] readonly SceneObject intimacyUpAnimation = null!;
    [Layout] readonly SuccessCardAnimationController intimacyMaxAnimation = null!;
    [Layout] readonly Rect baseRect = null!;
    [Layout] readonly TagPracticeAnimationController tagAnimation = null!;

    /// <summary>
    /// The place from the layout; the other places are computed from it.
    /// </summary>
    Vector2 shownPlace;
    /// <summary>
    /// Where the plate is or is heading, so it changes at the start of a movement.
    /// </summary>
    Place wanted;
    /// <summary>
    /// The gauge starts at 1 so that a division is possible before Init.
    /// </summary>
    float points, wholeGauge = 1;

    enum Place { Off, Shown, PickedUp }

    public ISpecialPractice Model { get; private set; } = null!;

    /// The gauge is being animated.
    public bool GaugeUpdating { get; private set; }

    /// <summary>
    /// Already false while she is still sliding out.
    /// </summary>
    public bool Shown => wanted != Place.Off;

    protected override void OnCreated() => shownPlace = baseRect.Position;

    public void Init(ISpecialPractice model)
    {
        Model = model;
        typeFrame.Fill = SuccessCardResources.GroupColor(model.CardGroup);
        practiceType.Picture = SuccessCardResources.GetGroupIcon(model.CardGroup);
        characterIcon.Picture = IconAtlasManager.I.GetCardThumbnailSmall($"thum_{model.ImageId:D7}_small");
        partnerName.Value = Master.CharacterProfile.Get(model.Model.characterProfileId)?.firstName ?? model.Name;
        ShowState(model);
        SetGauge(0, model);
        // She is put outside without a movement first, so that the next call slides her in.
        baseRect.Position = PositionOf(Place.Off);
        Slide(Place.Shown);
        AudioManager.I.PlaySe(Sound.Press);
        UpdateTagPractice(model);
    }

    /// Fills her gauge to the current value. Decreases are not animated.
    public IEnumerator UpdatePartner(ISpecialPractice? now)
    {
        // Null, another girl or a completed partner ends this before the flag is raised, so nobody
        // waits for her.
        if (now == null || now.Model.id != Model.Model.id || now.AllClear) yield break;
        // The list waits on this flag; the finally block lowers it even if the filling fails.
        GaugeUpdating = true;
        try
        {
            // A hidden plate comes back; a picked-up one stays forward while the gauge fills.
            Slide(wanted == Place.Off ? Place.Shown : wanted);
            ShowState(now);
            intimacyUpAnimation.Active = points < now.Intimacy;
            // From 10 to 30 points at speed 40 takes half a second; the minimum keeps the last
            // step from passing the goal.
            for (float speed = StorySession.AnimationSkip ? FastFillSpeed : FillSpeed; points < now.Intimacy;)
            {
                SetGauge(Math.Min(now.Intimacy, points + speed * World.Delta), now);
                yield return null;
            }
            // Sets lower values too, for which the loop doesn't run, and takes over a changed
            // requirement.
            SetGauge(now.Intimacy, now);
            intimacyUpAnimation.Active = false;
            if (now.IntimacyMax) yield return ShowMax();
            else Slide(Place.Shown);
        }
        finally { GaugeUpdating = false; }
        UpdateTagPractice(now);
    }

    /// Marks her as the partner with the next special practice.
    public IEnumerator ShowMax()
    {
        intimacyMaxAnimation.Object.Active = true;
        intimacyMaxAnimation.SetSpeed(SuccessCardAnimationController.Diameter);
        yield return intimacyMaxAnimation.WaitForShare(1);
        intimacyMaxAnimation.Object.Active = false;
    }

    public void Hide() => Slide(Place.Off);

    /// Shows how much the selected cards raise her gauge.
    public void Pickup(int pleasure)
    {
        // With 20 points, a gain of 10 and a gauge of 50, the preview reaches 0.6. No gain removes
        // it.
        ahead.Value = pleasure > 0 ? (points + pleasure) / wholeGauge : 0;
        // A hidden partner must not slide in just because cards are selected.
        if (Shown) Slide(pleasure > 0 ? Place.PickedUp : Place.Shown);
    }

    public void Delete()
    {
        Slide(Place.Off);
        // Destroying waits for as long as the slide takes, so she is seen leaving.
        After(SlideTime, Object.Destroy);
    }

    void ShowState(ISpecialPractice now)
    {
        level.Value = $"{now.Level}";
        (remainTurnCount.Value, days.Value) = ($"{now.RemainingTurnCount}", Localize.I.Format("SuccessStaysAfter", now.RemainingTurnCount));
        // The warning color starts at two remaining turns.
        remainTurnCount.Color = Theme.Color(now.RemainingTurnCount < LastDays ? "stitch" : "ink.text");
    }

    /// <summary>
    /// Also clears the preview, which was computed from the old points. A requirement of 0 counts
    /// as 1 to avoid dividing by zero.
    /// </summary>
    void SetGauge(float value, ISpecialPractice now)
    {
        (points, wholeGauge) = (value, Math.Max(1, now.RequireIntimacy));
        intimacy.Value = points / wholeGauge;
        ahead.Value = 0;
    }

    void UpdateTagPractice(ISpecialPractice now)
    {
        tagAnimation.Object.Active = Model.Tag != TagStatus.Nomal;
        if (tagAnimation.Object.Active) tagAnimation.Show(now);
    }

    /// <summary>
    /// Off ends at minus two widths wherever the shown place is: with X 100 and width 200, 100 -
    /// 100 - 400 = -400.
    /// </summary>
    Vector2 PositionOf(Place place) =>
        shownPlace + new Vector2(place switch { Place.Off => -shownPlace.X - 2 * baseRect.Width, Place.PickedUp => PickupShift, _ => 0 }, 0);

    // The last call wins, even during another movement.
    void Slide(Place place)
    {
        // Repeated calls for the same place don't restart the movement.
        if (wanted == place) return;
        wanted = place;
        baseRect.Object.KillTweens();
        baseRect.MoveTo(PositionOf(place), SlideTime);
    }
}
