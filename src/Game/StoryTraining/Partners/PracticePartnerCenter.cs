/*
 * Keeps one plate for each partner and matches plates to the current partners by their model id.
 * UpdateAllPartner first fills the gauges of the plates present, then removes those who left, adds
 * those who joined and announces both in one note. HideAllPartner only slides the plates out, and
 * the next update brings the remaining ones back. The row holds the plates in order of joining; a
 * plate must leave it when it is deleted.
 */
using System.Collections;

namespace Quorvin.SuccessCardGame.UI;

/// The list of all girls who practice with the team.
public sealed class PracticePartnerCenter : Component
{
    const float CutInTime = 0.3f, CutInRest = 0.3f, NoticeDelay = 1, NoticeFade = 2.5f;

    [Layout] readonly SceneObject partnerArea = null!;
    [Layout] readonly PracticePartner practicePartner = null!;
    [Layout] readonly Image practicePartnerImage = null!;
    [Layout] readonly Text joinAnnounceText = null!;
    [Layout] readonly Group joinAnnounce = null!;

    readonly List<PracticePartner> row = [];

    /// <summary>
    /// A new array on each call, so later changes of the row don't reach it.
    /// </summary>
    public SceneObject[] Plates => [.. row.Select(partner => partner.Object)];

    /// Fills the gauges, removes partners who leave and adds new ones.
    /// <param name="partners">Null uses the current partners.</param>
    public IEnumerator UpdateAllPartner(IReadOnlyList<ISpecialPractice>? partners = null)
    {
        partners ??= SuccessCardManager.I.GetPartnerNow();
        // An earlier update may still be filling gauges; a second filling of the same plate would
        // compete for its points.
        yield return Wait.While(() => row.Exists(widget => widget.GaugeUpdating));
        // The old partners finish filling before anyone is removed or added.
        yield return FillGauges(partners);
        List<string> news = [];
        // The array is a copy, because the loop removes plates from the row it was selected from.
        foreach (var leaving in row.Where(widget => partners.All(partner => partner.Model.id != widget.Model.Model.id)).ToArray())
        {
            news.Add(Localize.I.Format(leaving.Model.AllClear ? "PracticePartnerAllClear" : "PracticePartnerLeave", leaving.Model.Name));
            leaving.Delete();
            row.Remove(leaving);
        }
        // Copied for the same reason: the condition looks at the row, which grows in the loop.
        foreach (var joining in partners.Where(partner => row.TrueForAll(widget => widget.Model.Model.id != partner.Model.id)).ToArray())
        {
            // With a duration of 5, a partner with 5 turns left is announced; one with 3 left is
            // added silently.
            if (IsNew(joining)) news.Add(Localize.I.Format("PracticePartnerJoin", joining.Name));
            InitNewPartner(joining);
        }
        if (news.Count > 0) Announce(string.Join('\n', news));
        // Waits for the plates just added, whose first filling was started without waiting.
        yield return Wait.While(() => row.Exists(widget => widget.GaugeUpdating));
    }

    /// Makes room for a special practice. Its partner comes to the front.
    public IEnumerator HideAllPartner()
    {
        // Without a chosen partner, or without a plate for her, the picture is skipped and the
        // plates just slide out.
        if (SuccessCardManager.I.SuccessSpecialPracticePartner is { } chosen && row.Find(widget => widget.Model.Model.id == chosen.Model.id) is { } widget)
        {
            yield return Run(widget.ShowMax());
            practicePartnerImage.Picture = Master.Character.Get(chosen.ImageId)?.GetCharacterSprite();
            practicePartnerImage.Object.Active = true;
            var place = practicePartnerImage.Rect.Position;
            // The shifted place is the start of the movement because of From, so the picture ends
            // at its own place and can be used again.
            practicePartnerImage.Rect.MoveTo(place with { X = place.X + 1700 }, CutInTime).From();
            yield return Wait.Seconds(CutInTime + CutInRest);
            practicePartnerImage.Object.Active = false;
        }
        row.ForEach(widget => widget.Hide());
    }

    /// Moves the partners forward who gain from the selected cards.
    public void PickUpPartners(IReadOnlyList<int> cardIndexes)
    {
        // Empty slots of the hand are null and are dropped by OfType.
        var chosen = cardIndexes.Select(slot => SuccessCardManager.I.Hand[slot]).OfType<ISuccessPlanningCard>().ToList();
        // Each plate gets the gain for its own card group; 0 moves it back.
        foreach (var widget in row) widget.Pickup(SuccessPlanningCard.PleasureOf(chosen, widget.Model.CardGroup));
    }

    IEnumerator FillGauges(IReadOnlyList<ISpecialPractice> partners)
    {
        // Without plates the gauge sound would start for nothing.
        if (row.Count == 0) yield break;
        AudioManager.I.PlaySeWithLoopAndFade(Sound.Gauge);
        try
        {
            // The plates fill at the same time. One whose partner is gone receives null and ends
            // at once.
            foreach (var widget in row) widget.Run(widget.UpdatePartner(partners.FirstOrDefault(partner => partner.Model.id == widget.Model.Model.id)));
            yield return Wait.While(() => row.Exists(widget => widget.GaugeUpdating));
        }
        finally { AudioManager.I.StopLoopAndFadeSe(); }
    }

    // After resuming a run, the other partners aren't new.
    static bool IsNew(ISpecialPractice partner) => partner.RemainingTurnCount >= partner.Model.duration;

    void InitNewPartner(ISpecialPractice partner)
    {
        var widget = practicePartner.Object.Copy<PracticePartner>(partnerArea);
        widget.Init(partner);
        // Her gauge fills from 0 while the update goes on.
        widget.Run(widget.UpdatePartner(partner));
        row.Add(widget);
    }

    void Announce(string news)
    {
        joinAnnounceText.Value = news;
        // The fade of an earlier note would otherwise go on and switch the new one off.
        joinAnnounce.Object.KillTweens();
        (joinAnnounce.Alpha, joinAnnounce.Object.Active) = (1, true);
        joinAnnounce.FadeTo(0, NoticeFade).Delay(NoticeDelay).Then(() => joinAnnounce.Object.Active = false);
    }

    /// The announcer explains it, and would cover the note.
    public void HideNews()
    {
        // The fade is stopped too, so that it can't act on a later note.
        joinAnnounce.Object.KillTweens();
        joinAnnounce.Object.Active = false;
    }
}
