/*
 * Turns a tap on the start button into a login and chooses where the player goes next. OnTapStart
 * calls RequestLogin, whose success leads to CheckRegistration and whose failure leads to
 * OnLoginError, which may repeat the request. CheckRegistration then starts the tutorial for a new
 * player, asks for the tutorial progress of a registered one, or tries a restored account through
 * LoginRestored. The player decides about a restored account in AskForRestoration, which ends in
 * TakeOverUser or BeginAnew.
 */
using Quorvin.PlayProfileVoice;
using R3;

namespace Quorvin.Scene;

/// The login: as a known player, with a restored account, or as a new player.
public sealed partial class TitleScene
{
    /// <summary>
    /// Success, error and cancellation each clear it before anything else, so that a later tap can
    /// start again.
    /// </summary>
    bool loggingIn;

    void OnTapStart()
    {
        // A second click during the login would register twice.
        if (loggingIn) return;
        loggingIn = true;
        TakeOverIdentity();
        TitleVoice.Play();
        RequestLogin(CheckRegistration);
    }

    void RequestLogin(Action callback)
    {
        List<ApiTask> tasks = [new ConstantsTask()];
        // User data is requested only for a registered player. With a restored but unregistered
        // identity only the constants come here, and LoginRestored fetches the user.
        if (AuthUtil.IsRegistered() && !AuthUtil.HasAuthenticationInfoWithoutRegistration()) tasks.Add(new UserTask());
        NetworkManager.I.Connect(new(tasks)
        {
            OnSuccess = () =>
            {
                loggingIn = false;
                callback();
            },
            OnError = error =>
            {
                loggingIn = false;
                OnLoginError(error, callback);
            },
            OnCanceled = () => loggingIn = false,
        });
    }

    /// <summary>
    /// The order of the cases matters for UnknownAccount: an unregistered identity is wiped and the
    /// login repeated; otherwise, if TakeKeyOfOtherSchools returns true, it is repeated without
    /// wiping; otherwise the player is asked. Other errors just show a dialog.
    /// </summary>
    void OnLoginError(ErrorResponse error, Action callback)
    {
        // The player has already seen the message, and the title restarts.
        if (error.Code == Reason.DeletedAccount) return;
        Log.Error($"Neither player nor constants came: {error.Code} {error.errorMessage}");
        if (error.Code is Reason.BrokenIdentifier or Reason.UnknownAccount && AuthUtil.HasAuthenticationInfoWithoutRegistration())
        {
            PrefUtil.DeleteAll();
            Log.Info("The old data is gone, logging in again");
            RequestLogin(callback);
        }
        else if (error.Code == Reason.UnknownAccount && AuthUtil.TakeKeyOfOtherSchools()) RequestLogin(callback);
        else if (error.Code == Reason.UnknownAccount) IdentifierBrokenDialog.Ask(true, createDialogOnLoadingScreen: true);
        else NetworkManager.ShowApiErrorDialog(error);
    }

    void CheckRegistration()
    {
        if (AuthUtil.HasAuthenticationInfoWithoutRegistration() && !AuthUtil.GetCloudAuthData())
        {
            if (!GameDefine.IsPrerelease)
            {
                LoginRestored();
                return;
            }
            AuthUtil.DeleteIdentifierPrefs();
        }
        if (!AuthUtil.IsRegistered() || AuthUtil.HasAuthenticationInfoWithoutRegistration()) TutorialScene.ChangeScene();
        else NetworkManager.I.Connect(new(new GetTutorialProgressTask())
        {
            OnSuccess = OnReceiveTutorialProgress,
            OnError = error =>
            {
                // The message has been on screen already, so a second dialog would repeat it.
                if (error.Shown) return;
                DialogUtil.ShowRefusal(Localize.I.Get("Error"), error.errorMessage, () => ChangeScene(), Localize.I.Get("Confirm"));
            },
        });
    }

    // The account was restored automatically. Only the player or the server can reject it: after a lost connection, the next start asks again.
    void LoginRestored()
    {
        // One connection brings all that the answers need: the user's id for BeginAnew and the
        // progress for TakeOverUser.
        NetworkManager.I.Connect(new(new LoginTask { RetryEnabled = false }, new UserTask(), new GetTutorialProgressTask())
        {
            OnSuccess = () =>
            {
                Log.Info("Logged in with the account of the saved game");
                AskForRestoration();
            },
            OnError = error =>
            {
                Log.Error("The account of the saved game can't log in");
                if (error.Code != Reason.UnknownAccount)
                {
                    NetworkManager.ShowApiErrorDialog(error);
                    return;
                }
                AuthUtil.SetCloudAuthDataUsed();
                TutorialScene.ChangeScene();
            },
        });
    }

    /// <summary>
    /// Refusing needs a second yes. A no there returns to the first question, so the account isn't
    /// given up by one wrong tap.
    /// </summary>
    void AskForRestoration() => AccountRestorationDialog.OpenAsObservable().Subscribe(continues =>
    {
        if (continues) TakeOverUser();
        else OkCancelDialog.ShowYesNoDialog(Localize.I.Get("RestorationDialogCancelTitle"), Localize.I.Get("RestorationDialogCancelBody")).Subscribe(yes =>
        {
            if (yes) BeginAnew(Player.User.Data?.user);
            else AskForRestoration();
        });
    });

    /// <summary>
    /// The old user must be passed in and its id stored before Player.Clear. The id is null if
    /// there was no user, and the title resets it when it is next created.
    /// </summary>
    static void BeginAnew(User? old)
    {
        Log.Info($"The old player is {old?.id}");
        AuthUtil.TempOldUserId = (ulong?)old?.id;
        AuthUtil.SetCloudAuthDataUsed();
        TutorialData.SetTutorialFinishedInLocal(false);     // it belonged to the previous school
        Player.Clear();
        Match.Context.ForgetRecords();
        TutorialScene.ChangeScene();
    }

    // The device has either lost its settings together with the user data, or switched to another account.
    void TakeOverUser()
    {
        Match.Context.ForgetRecords();
        AuthUtil.SetRegistered();
        // With the tutorial finished, the title starts over, now with a registered player.
        if (Player.TutorialProgress.IsTutorialFinished()) ChangeScene();
        else Run(ProcessTutorialProgressAsync());
    }
}
