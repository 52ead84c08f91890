using R3;

namespace Quorvin.GUI;

/// A text that the player chooses from a list, or types in where the layout has a field for it.
public class ComboBoxController : Component
{
    List<string> candidate = [];

    [Layout] readonly DropDown listView = null!;
    [Layout] readonly TextInput? inputText;
    [Layout] readonly bool inputInteractable;

    /// Mutes the sounds while the first values are filled in.
    public bool IsInit { get; set; }
    public string SelectedValue { get; private set; } = "";
    public Action<string>? OnValueChangedEvent { get; set; }

    /// Runs when the player has confirmed the typed text with Enter.
    public Action<string>? OnEndEditEvent { get; set; }

    public int SelectedIndex
    {
        get => listView.Value;
        set
        {
            if (listView.Value == value) Select(value);
            else listView.Value = value;
        }
    }

    public void SetItems(List<string> items) => listView.Options = candidate = items;

    /// Call it once.
    public void Set(List<string> items)
    {
        SetItems(items);
        Own(listView.Changes.Subscribe(Select));
        if (inputText == null) return;
        inputText.Interactable = inputInteractable;
        Own(inputText.Changes.Subscribe(Take));
        Own(inputText.Submits.Where(_ => inputText.ByEnter).Subscribe(text =>
        {
            SelectedValue = text;
            OnEndEditEvent?.Invoke(text);
        }));
    }

    public void SetSelectItemSE(Sound sound) => Own(listView.Changes.Subscribe(_ =>
    {
        if (!IsInit) AudioManager.I.PlaySe(sound);
    }));

    void Select(int index)
    {
        if (candidate.ElementAtOrDefault(index) is not { } text) return;
        if (inputText == null || inputText.Value == text) Take(text);
        else inputText.Value = text;
    }

    void Take(string text)
    {
        SelectedValue = text;
        OnValueChangedEvent?.Invoke(text);
    }
}
