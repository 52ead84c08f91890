using System.Collections;

namespace Quorvin.GUI;

/// A letter that has arrived. It lies above every screen until the player puts it away; the next one takes its place.
public sealed class MailNotice : Component
{
    static readonly PerWorld<MailNotice?> Current = new(() => null);

    [Layout] readonly Text addressText = null!, lettersText = null!;
    [Layout] readonly Button copyButton = null!, closeButton = null!;
    [Layout] readonly Animator card = null!;

    string code = "";

    /// <param name="code">The code in the letter, which the player will need.</param>
    public static void Show(string address, string letters, string code)
    {
        if (Current.Value.Alive()) Current.Value.Object.Destroy();
        var notice = Layouts.Get("UI/MailNotice").Copy<MailNotice>(null);
        World.Current.Scenes.Keep(notice.Object);
        (notice.addressText.Value, notice.lettersText.Value, notice.code) = (address, letters, code);
        Current.Value = notice;
        AudioManager.I.PlaySe(Sound.Notice);
    }

    /// Its code has been used.
    public static void PutAway()
    {
        if (Current.Value.Alive()) Current.Value.Run(Current.Value.Leave());
    }

    protected override void OnCreated()
    {
        copyButton.OnOneClick(() =>
        {
            Clipboard.Write(code);
            copyButton.Object.InChildren<Text>()!.Value = Localize.I.Get("MailNoticeCopied");
        });
        closeButton.OnOneClick(() => Run(Leave()));
    }

    IEnumerator Leave()
    {
        card.Play("Out");
        yield return card.WaitFor("Gone");
        Object.Destroy();
    }
}
