using Quorvin.Characters;
using Quorvin.Success;

namespace Quorvin.Scene;

/// Builds the line-up around a skill that a girl is to learn.
public sealed partial class SuccessOrderCompositionScene
{
    // If the skill belongs to another story, the line-up may be for that one.
    void ComposeAnywhere()
    {
        if (HandOver.selectedSuccessPointExchange is not { } exchange || exchange.storyId == Story.storyId
            || Player.SuccessStory.GetStory(exchange.storyId) is not { } other)
        {
            Compose();
            return;
        }
        OkCancelDialog.Ask(OkCancelDialog.Argument.Question(Localize.I.Get("SuccessOrderChangeWarningTitle"),
            Localize.I.Format("SuccessOrderChangeWarningDescription", other.title, other.DifficultyName)), yes =>
        {
            if (yes)
            {
                arg.story = other;
                currentOrder.StoryId = other.storyId;
                SuccessManager.I.SetSelectedStoryToSuccessManager(other);
                ShowStory();
            }
            Compose();
        });
    }

    void Strengthen()
    {
        bool stronger = currentOrder.Strengthen(target);
        Redraw();
        Run(ShowBanner(Localize.I.Get(stronger ? "StoryTrainingStrongest" : "StoryTrainingStrongestAlready")));
    }

    void Compose()
    {
        int before = currentOrder.TeamGradePoint;
        if (HandOver is { selectedSkill: { } skill, selectedCharacter: var girl })
        {
            Aim(girl?.id ?? 0, skill, HandOver.selectedSuccessPointExchange);
            supporterItem.SetTarget(HandOver.isPracticeParticipantSkill);
            if (HandOver.isPracticeParticipantSkill) PointAt(supporterItem);
            if (girl != null && HandOver.doSuccessDeckAutoComposition)
                currentOrder.SetSuccessAutoComposition(girl, HandOver.selectedSuccessPointExchange, HandOver.moonComposition);
            else if (girl != null && !TrainingCandidates.Place(currentOrder, girl)) AskForPlace(girl);
            // The line-up may get weaker, so the text gives the reason.
            if (girl != null && candidate == null)
                Run(ShowBanner(Localize.I.Format("SuccessOrderGuideOrder", skill.title, before, currentOrder.CalculateTeamGradePoint())));
        }
        HandOver.Clear();
        Redraw();
    }

    /// <param name="girl">Null when she has a place, or is no longer wanted.</param>
    void AskForPlace(Character? girl)
    {
        candidate = girl;
        placeGuide.Active = girl != null;
        targetSkillArea.Active = girl == null && target != 0;
        if (girl != null) Introduce(girl);
    }

    // Shows her card, its level and her practice cards.
    void Introduce(Character girl)
    {
        candidateFace.Shot = candidateFace.Shot with { Person = PersonIds.Of(girl.CharacterProfileId) };
        candidateText.Value = Localize.I.Format("StoryTrainingCandidate", girl.Rarity, girl.CharacterMaster?.asKnownAs,
            girl.ProfileMaster?.FullName, girl.level);
        SuccessPlanningCard?[] brought = [girl.GetSuccessDeckCard(), .. girl.GetSuccessShopCards()];
        foreach (var (i, tile) in candidateCards.Index())
        {
            tile.Object.Active = brought.ElementAtOrDefault(i) != null;
            if (brought.ElementAtOrDefault(i) is { } card) tile.Show(card);
        }
    }

    // Points with the balloon of the wanted skill, as far as it reaches.
    void PointAt(SuccessOrderMemberItem member)
    {
        float width = targetBalloon.Rect.Width;
        targetBalloon.Tip = Math.Clamp(member.Rect.Middle.X - targetBalloon.Rect.Middle.X + width / 2, BalloonEdge, width - BalloonEdge);
    }

    void Aim(ulong girl, Model.Master.Skill? skill, Model.Master.SuccessPointExchange? exchange)
    {
        target = girl;
        SuccessManager.I.Aim = skill != null && girl != 0 ? new(girl, skill.id) : null;
        targetSkillArea.Active = skill != null;
        supporterItem.SetTarget(false);
        if (skill != null) targetSkill.SetSkill(skill);
        if (exchange != null) targetPrice.SetResource(exchange.RequireResource);
        else targetPrice.SetEmpty();
    }

    // Forgets a target who was removed from the line-up. A visitor stays, no matter who else is added.
    void ForgetLostTarget()
    {
        if (target != 0 && candidate == null && !currentOrder.TeamCharacterList.Exists(place => place.id == target)) Aim(0, null, null);
    }

    void CheckSkills()
    {
        var girls = currentOrder.GetStartingMemberList().Select(place => place.Character).OfType<Character>().ToList();
        if (girls.Count == 0)
            DialogUtil.ShowOkDialog(Localize.I.Get("SuccessOrderSkillCheckWithEmptyListTitle"),
                Localize.I.Get("SuccessOrderSkillCheckWithEmptyListDescription"));
        else StoryInformationDialog.Open(new StoryInformationDialog.Argument(Story.storyId, girls, supporter));
    }
}
