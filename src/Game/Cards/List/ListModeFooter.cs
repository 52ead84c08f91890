/*
 * Keeps one card of the member list selected and offers its details and its training. A tap, a
 * change of the list and the entry into the mode end in Mark, which moves the frame and sets the
 * buttons, the promise and the number of breaks. TargetCharacterId keeps the choice as an id, by
 * which its element is looked up after a change, while previous is the element marked last. On
 * entry a coroutine also collects the promises for the decoration, and then marks the card again
 * to show its own.
 */
using System.Collections;

namespace Quorvin.Scene;

/// Shows single members, and leads to the training of the chosen one.
public sealed class ListModeFooter : CharacterListViewFooter
{
    CharacterListElement? previous;     // has the selection frame
    /// <summary>
    /// While TargetCharacterId equals this id, the choice counts as automatic and moves to the top
    /// of the list with each change. A tap on this very card leaves the two equal.
    /// </summary>
    ulong first;        // selected automatically, not by the player

    [Layout] readonly GridViewControllerForCharaList gridViewController = null!;
    [Layout] readonly Button trainingButton = null!, detailButton = null!;
    [Layout] readonly SceneObject breaks = null!, promise = null!;

    protected override void OnCreated()
    {
        trainingButton.Interactable = detailButton.Interactable = false;
        trainingButton.OnOneClick(() =>
        {
            if (previous?.Chara is { } character) CharacterTrainingScene.ChangeScene(character.id);
        });
        detailButton.OnOneClick(() =>
        {
            if (previous?.Chara is { } character)
                CharacterDetailDialog.Open(new(character) { TrainingAvailable = !character.IsInPractice(), MemorialLinkAvailable = true });
        });
    }

    public override void OnItemSelected(CharacterListItemRectangular charaItem)
    {
        if (charaItem.CharacterListStatus is not { Chara: { } character } element) return;
        TargetCharacterId = character.id;
        Mark(element);
    }

    public override void OnModeExit()
    {
        base.OnModeExit();
        previous?.IsFrameTarget = false;
    }

    /// Selects the same girl as before, unless she has left the school.
    public override void OnModeEnter()
    {
        base.OnModeEnter();
        // Treats the entry like a change of the list. The order matters: the first call settles
        // the id, the second looks up its element.
        OnCharacterListChangeStarted();
        OnCharacterListChangeEnded();
        if (!Player.Mypage.IsNewcomer) Run(FindPromises());
    }

    // To look at one of them takes a moment.
    IEnumerator FindPromises()
    {
        decoration!.Promises.Clear();
        foreach (var promise in RaisingPromise.Find())
        {
            // Assigning by key lets a later promise for the same girl replace the earlier one,
            // where Add would throw. Afterwards a frame passes even if there was no promise.
            if (promise != null) decoration.Promises[promise.Girl.id] = promise;
            yield return null;
        }
        decoration.Refresh();
        // Reads previous only now, so a card chosen while the search was running is the one that
        // gets its promise shown.
        Mark(previous);
    }

    /// One card is always shown: the first one, until the player chooses.
    public override void OnCharacterListChangeStarted()
    {
        var shown = Object.InParents<CharacterListScene>()!.GetCharacterList();
        // If first and the target are both 7, the target becomes the new top card. If the player
        // chose 9, it stays while 9 is in the list. An empty list changes neither id.
        bool chosen = TargetCharacterId != first && shown.Exists(character => character.id == TargetCharacterId);
        if (!chosen && shown.Count > 0) TargetCharacterId = first = shown[0].id;
    }

    public override void OnCharacterListChangeEnded() => Mark(gridViewController.FindCharacterListStatus(TargetCharacterId));

    void Mark(CharacterListElement? element)
    {
        // The old frame goes first, so that marking the same element again leaves it framed.
        previous?.IsFrameTarget = false;
        element?.IsFrameTarget = true;
        previous = element;
        detailButton.Interactable = element != null;
        trainingButton.Object.Find<Text>("label").Value = CharacterTrainingScene.NameFor(element?.Chara);
        trainingButton.OpenUnless(element is not { Chara: { } character } ? "NobodyChosenYet" : character.IsInPractice() ? "TrainingAway" : null);
        var promised = decoration!.Promises.GetValueOrDefault(element?.Chara?.id ?? 0);
        promise.Active = promised != null;
        promise.Find<Text>("label").Value = promised?.Words ?? "";
        promise.Find<Shape>("plate").Fill = Fill.Parse(promised is { IsReady: true } ? "danger.fill" : "ink.navy");
        // Breaks are counted only for a girl without a promise, so the two labels never appear
        // together.
        int cards = promised == null && element?.Chara is { } girl ? Player.Character.BreakersOf(girl).Count : 0;
        breaks.Active = cards > 0;
        breaks.Find<Text>("label").Value = Localize.I.Format("MemberBreaks", cards);
        gridViewController.ClearAllTargetObject();
    }
}
