using Quorvin.Scene.OrderFormation.Data;
using Quorvin.Scene.OrderFormation.Logic;
using Quorvin.Scene.OrderFormation.UI;

namespace Quorvin.Scene;

/// A screen on which a line-up is edited. Whatever lies on it works on its <see cref="Draft"/>. One whose views never change has
/// no more to say; one with several derives from <see cref="LineUpSceneBase{TScene, TArgument}"/>.
public interface ILineUpScreen
{
    LineUpDraft Draft { get; }

    /// Null where there is none of that type.
    IOrderFormationView? GetView(ViewType type) => null;

    bool CheckViewActive(ViewType type) => false;

    /// <param name="storeInfoForBack">The way back leads to what is shown now.</param>
    void ChangeView(ViewInformation information, bool storeInfoForBack) { }

    void ChangePrevView() { }

    /// Shows it, to be confirmed or taken back.
    void Propose(LineUpProposal proposal) { }

    void ReloadAllActiveViews() { }

    /// Says what a change has brought, with a button that takes it back.
    /// <param name="kind">"UndoToast" or "ChangeToast".</param>
    void Tell(string change, Action takeBack, string kind) => PassingNote.Show(change, takeBack, kind);

    /// Lets the notes ask first, when they lie open.
    void LeaveNotes(Action next) => next();

    /// What has just been stored may have earned something.
    void CelebrateRank() { }

    /// The line-up itself has been stored.
    void Conclude(bool isWeaker) { }
}
