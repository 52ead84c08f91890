/*
 * Shows one face at a place, set up either with an errand, where a tap calls the given action, or
 * with a spoken line, where a tap plays the second line. The icons share TopIcon, which holds the
 * one whose words are visible. The latest SetMobSerif call or tap on a speaker takes that role,
 * and the other icons react by watching it.
 */
using System.Collections;
using Quorvin.Model.Master;
using Quorvin.TownMap.Data;

namespace Quorvin.TownMap;

/// Somebody at a place: with an errand, or with a few words.
public sealed class SpotCharacterIcon : Component
{
    const float BubbleSeconds = 0.2f, TalkSeconds = 3;

    /// Beyond this, the words would lie under the ways that lead on.
    const float EndOfWords = 880;

    /// Where a bubble points at the face.
    const float Tip = 28;

    /// Only one girl at a time has room for her words.
    static readonly PerWorld<SpotCharacterIcon?> TopIcon = new(() => null);

    [Layout] readonly Image characterIcon = null!;
    [Layout] readonly SceneObject questIcon = null!, highlightQuestIcon = null!, messagePop = null!, words = null!, covered = null!;
    [Layout] readonly Text mobSerifText = null!;
    [Layout] readonly Shape plate = null!;

    Action? selectAction;
    Sequence? talk;

    protected override void OnCreated()
    {
        Get<Button>().OnOneClick(() => selectAction?.Invoke());
        Watch(() => TopIcon.Value == this, top => words.Active = top);
    }

    protected override void OnFrame()
    {
        // Shifts the words left by what exceeds the limit and the tip right by as much, so it
        // still points at the face. A left edge of 750 and a width of 200 give 70, and the tip
        // goes to 98.
        float beyond = Math.Max(0, messagePop.Rect.Middle.X - messagePop.Rect.Width / 2 + words.Rect.Width - EndOfWords);
        (words.Rect.Position, plate.Tip) = (words.Rect.Position with { X = -beyond }, Tip + beyond);
        covered.Active = TopIcon.Value is { } top && top != this && !top.Hides(covered);
    }

    /// Her words lie there.
    bool Hides(SceneObject other) => messagePop.Active && words.Rect.Overlap(other.Rect) > 0;

    public void SetQuest(QuestStep step, Action selected)
    {
        selectAction = selected;
        (questIcon.Active, highlightQuestIcon.Active, messagePop.Active) = (!step.HighlightStep, step.HighlightStep, false);
        RoundSdFace.SetImage(characterIcon, step.keyCharacterProfileId, 1);
    }

    public void SetMobSerif(MobSerif line)
    {
        questIcon.Active = highlightQuestIcon.Active = false;
        messagePop.Active = line.serifBeforeTap != "";
        mobSerifText.Value = line.serifBeforeTap;
        RoundSdFace.SetImage(characterIcon, line.profileId, 1);
        TopIcon.Value = this;
        selectAction = () =>
        {
            // Read before this icon takes the top: a tap on a bubble behind another only brings it
            // forward, and the next tap plays the second line.
            bool covered = TopIcon.Value != this && messagePop.Active;
            TopIcon.Value = this;
            if (covered) return;
            // Otherwise the earlier run's timer would hide the new bubble too soon.
            talk?.Stop();
            talk = Run(Talk(line.serifAfterTap));
        };
    }

    IEnumerator Talk(string words)
    {
        mobSerifText.Value = words;
        messagePop.Active = true;
        messagePop.Rect.Scale = default;
        yield return messagePop.Rect.ScaleTo(1, BubbleSeconds);
        yield return Wait.Seconds(TalkSeconds);
        messagePop.Active = false;
    }
}
