/*
 * Deletes a school in two steps: the first mails a code and keeps it in the save as Removal, the
 * second deletes the save if that code is accepted.
 */
namespace Quorvin.LocalServer;

/// Deletes the player's school permanently.
sealed class Removals : Feature
{
    public Removals()
    {
        Post("/auth/removal_token_issuance", c =>
        {
            string email = c.Text("email");
            Refusal.Unless(email.IsEmailAddress(), Reason.BadInput);
            c.Save.Removal = MailedCode.New(c.Now, out string digits);
            c.Send(email, c.Content.Record<ServerMessages>().removalMail, digits);
        });
        Delete("/auth/removes", c =>
        {
            // Without an earlier request Removal is null, which counts as a wrong code.
            if (c.Save.Removal?.Accepts(c.Text("auth_token"), c.Now) != true) return new Refusal(Reason.WrongCode);
            c.Save.Delete();
            return null;
        });
    }
}
