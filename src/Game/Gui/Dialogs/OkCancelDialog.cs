using R3;

namespace Quorvin.Dialog;

/// The standard message: a title, a text and up to two buttons. It answers true for OK, false for cancel and the back key.
public sealed class OkCancelDialog : DialogBase<OkCancelDialog, OkCancelDialog.Argument, bool>
{
    public enum ButtonColor { White, Yellow, Purple, Blue }

    public sealed record Argument
    {
        public string? title, description;

        public bool backKeyEnable = true;

        /// Taps beside the dialog do nothing, while the back key still works.
        public bool preventMaskButtonEnable;

        /// Null hides a button.
        public ButtonParameter? okButton = new() { color = ButtonColor.Yellow };
        public ButtonParameter? cancelButton = ButtonParameter.Cancel();

        public static Argument Question(string? title, string? description) => new()
        {
            title = title,
            description = description,
            okButton = ButtonParameter.Submit(Localize.I.Get("Yes")),
            cancelButton = ButtonParameter.Cancel(Localize.I.Get("No")),
        };
    }

    public sealed record ButtonParameter
    {
        /// Null keeps the label of the layout.
        public string? text;
        public ButtonColor color;

        /// Null uses the sound that belongs to the color.
        public Sound? se;
        public bool active = true, interactive = true;

        public static ButtonParameter Ok(string? text = null) => new() { text = text ?? Localize.I.Get("Ok"), se = Sound.Press };
        public static ButtonParameter Cancel(string? text = null) => new() { text = text ?? Localize.I.Get("Cancel"), se = Sound.Cancel };
        public static ButtonParameter Submit(string text) => new() { text = text, color = ButtonColor.Yellow, se = Sound.Confirm };
        public static ButtonParameter Close() => new() { text = Localize.I.Get("Close"), se = Sound.Cancel };
    }

    /// The look and sound of a button of one color.
    public sealed class ColorSet
    {
        [Layout] public ButtonColor type;

        /// The kind of a <see cref="ButtonFace"/>.
        [Layout] public string kind = "";
        [Layout] public Sound se;
    }

    [Layout] readonly Text titleText = null!, descriptionText = null!;
    [Layout] readonly Button okButton = null!, cancelButton = null!;
    [Layout] readonly List<ColorSet> colorSets = [];
    [Layout] readonly SceneObject preventMaskButtonObject = null!;

    /// Shows a question or, with only one button, a message.
    public static Observable<bool> ShowSimpleDialog(string? title, string? description, bool oneButton = false) => !oneButton
        ? ShowYesNoDialog(title, description)
        : OpenAsObservable(new() { title = title, description = description, okButton = ButtonParameter.Close(), cancelButton = null });

    public static Observable<bool> ShowYesNoDialog(string? title, string? description, bool backKeyEnable = true) =>
        OpenAsObservable(Argument.Question(title, description) with { backKeyEnable = backKeyEnable });

    public static void OpenSimpleDialog(string? title, string? description) => Open(new()
    {
        title = title,
        description = description,
        okButton = ButtonParameter.Close(),
        cancelButton = null,
    });

    protected override void OnCreated()
    {
        okButton.OnOneClick(() => Close(true));
        cancelButton.OnOneClick(() => Close(false));
        preventMaskButtonObject.SiblingIndex = 0;       // behind the buttons
    }

    protected override void OnBackEvent() => Close(false);

    public override void Show(Argument argument)
    {
        titleText.Value = argument.title ?? "";
        descriptionText.Value = argument.description ?? "";
        Rect.Height = Math.Min(DialogLayout.TallestFrame, Rect.Height + Math.Max(0, descriptionText.Measure(Axis.Y).Preferred - descriptionText.Rect.Height));
        Set(okButton, argument.okButton);
        Set(cancelButton, argument.cancelButton);
        BackKeyEnable = argument.backKeyEnable;
        preventMaskButtonObject.Active = argument.preventMaskButtonEnable;
    }

    static Text LabelOf(Button button) => button.Object.InChildren<Text>(inactive: true)!;

    /// Applies the look and sound to a button of another dialog. Without a parameter, the button is hidden.
    public static void Dress(Button button, ButtonParameter? parameter) =>
        Layouts.Get("Dialog/OkCancelDialog").Get<OkCancelDialog>()!.Set(button, parameter);

    void Set(Button button, ButtonParameter? parameter)
    {
        button.Object.Active = parameter is { active: true };
        if (parameter == null) return;
        button.Interactable = parameter.interactive;
        if (parameter.text != null) LabelOf(button).Value = parameter.text;
        if (parameter.color == ButtonColor.Purple) button.OnEnter = false;      // dangerous actions can't be confirmed by pressing Enter too fast
        if (colorSets.Find(set => set.type == parameter.color) is not { } look) return;
        button.Get<ButtonFace>()!.Kind = look.kind;
        button.Get<ButtonSound>()!.SetSe(parameter.se ?? look.se);
    }
}
