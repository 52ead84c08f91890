using Quorvin.Scene.OrderFormation.Data;
using Quorvin.Scene.OrderFormation.Logic;
using Quorvin.Scene.OrderFormation.UI;

namespace Quorvin.Scene;

/// A screen on which a line-up is edited. All components on it share its <see cref="Draft"/>. A screen with a single view only
/// implements this interface; one with several derives from <see cref="LineUpSceneBase{TScene, TArgument}"/>.
public interface ILineUpScreen
{
    LineUpDraft Draft { get; }

    /// Null when there is no view of that type.
    IOrderFormationView? GetView(ViewType type) => null;

    bool CheckViewActive(ViewType type) => false;

    /// <param name="storeInfoForBack">The back button returns to the current views.</param>
    void ChangeView(ViewInformation information, bool storeInfoForBack) { }

    void ChangePrevView() { }

    /// Shows a proposed line-up, which the player can confirm or undo.
    void Propose(LineUpProposal proposal) { }

    void ReloadAllActiveViews() { }

    /// Describes the effect of a change, with a button to undo it.
    /// <param name="kind">"UndoToast" or "ChangeToast".</param>
    void Tell(string change, Action takeBack, string kind) => PassingNote.Show(change, takeBack, kind);

    /// Asks about unsaved notes first, if they are open.
    void LeaveNotes(Action next) => next();

    /// The saved line-up may have earned rewards.
    void CelebrateRank() { }

    /// Called after the line-up was saved.
    void Conclude(bool isWeaker) { }
}
