/*
 * Groups the candidate cards by profile id and copies one face per group into the list; pressing a
 * face closes the dialog with that group's id.
 */
using Quorvin.Success;

namespace Quorvin.Dialog;

/// Lists every girl with a card once. Answers with her profile id, or 0.
public sealed class SuccessGirlSelectDialog : DialogBase<SuccessGirlSelectDialog, SuccessGirlSelectDialog.Argument, int>
{
    public sealed record Argument(List<Character> Candidates, Predicate<Character> HasBonus);

    [Layout] readonly GirlFace girl = null!;
    [Layout] readonly ScrollView list = null!;
    [Layout] readonly Button closeButton = null!;

    public override void Load() => closeButton.OnOneClick(OnBackEvent);

    public override void Show(Argument argument)
    {
        // A group without ProfileMaster has a null priority, which sorts last here.
        foreach (var cards in argument.Candidates.GroupBy(card => card.CharacterProfileId)
            .OrderByDescending(cards => cards.First().ProfileMaster?.priority))
        {
            var face = girl.Object.Copy<GirlFace>(list.Content!.Object);
            // One bonus card anywhere in the group is enough to mark the face.
            face.Show(cards.First(), cards.Any(card => argument.HasBonus(card)));
            face.Get<Button>()!.OnOneClick(() => Close(cards.Key));
        }
    }
}
