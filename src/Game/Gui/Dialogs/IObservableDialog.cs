using R3;

namespace Quorvin.GUI;

public interface IObservableDialog<TReturn>
{
    /// The result of the current opening: one value, or none when the dialog is closed without an answer.
    Observable<TReturn> OnReturnObservable();
}
