using System.Text.Json.Nodes;

namespace Publisher;

/// <summary>The player's account. It belongs to this installation and needs no password, because nothing leaves the computer.</summary>
public sealed class Accounts(LocalPublisher publisher)
{
    readonly Kept<Account> account = publisher.Keep<Account>("account.json");

    public bool IsLoggedIn => account.Value.LoggedIn;
    public string UserId => account.Value.UserId;
    public int Level => account.Value.Level;

    Kept<FirstDay>? firstDay;

    /// <summary>
    /// The day on which the player first came. It is kept with the account's files, which are the same on each of his devices. Null while he is
    /// not signed in.
    /// </summary>
    internal Kept<FirstDay>? FirstDay => !IsLoggedIn ? null : firstDay ??= publisher.Keep<FirstDay>($"cloud/{Uri.EscapeDataString(UserId)}/first-day.json");

    /// <param name="from">Text that the game sends along. The answer contains it again.</param>
    /// <param name="kind">The kind of account. The player is somebody else with each kind. If it is empty, the device itself is the account.</param>
    public void Login(Address to, string from = "", string kind = "player")
    {
        int result = publisher.Rules.Network ? (int)publisher.Rules.Login : NoNetwork;
        // An account that came from another computer keeps its id.
        string device = publisher.Settings.DeviceId,
            user = kind == "" ? device : UserId.StartsWith(kind + "-", StringComparison.Ordinal) ? UserId : $"{kind}-{device}";
        if (result != (int)LoginRule.Success) publisher.Answers.Send(to, ResultType.Login, result);
        else if (!publisher.IsChina || IsLoggedIn && UserId == user)
            publisher.Answers.Send(to, ResultType.Login, 1, new JsonObject { ["data"] = Enter(user, from) });
        else publisher.Windows.Show(new AlertWindow(Say("signInTitle"), Say("signInText"), [Say("signInYes"), Say("signInLater")], pressed =>
        {
            // The account changes only when the game gets the answer. Until then the game still saves for the old account, whose cloud must stay open.
            if (pressed == 0) publisher.Answers.Send(to, () => Answers.Result(ResultType.Login, 1, new JsonObject { ["data"] = Enter(user, from) }));
            else publisher.Answers.Send(to, ResultType.Login, (int)LoginRule.Cancel);
        }));
    }

    string Say(string term) => publisher.Settings.Texts(term);

    JsonObject Enter(string user, string from)
    {
        bool isNew = UserId != user;
        bool isAnother = isNew && UserId != "";
        if (isNew) (account.Value.UserId, account.Value.Level, firstDay) = (user, 0, null);
        account.Value.LoggedIn = true;
        account.Save();
        // The new account must not get the days that another player has had on this device.
        if (isAnother && FirstDay is { Value.Day: null } his)
        {
            his.Value.Day = publisher.Here.Date;
            his.Save();
        }
        return Describe(isNew, from);
    }

    public void Logout(Address to)
    {
        account.Value.LoggedIn = false;
        account.Save();
        publisher.Answers.Send(to, ResultType.Logout, 1);
    }

    /// <summary>The game reports how far its player has come.</summary>
    public void Submit(string user)
    {
        if (Json.Object(user)?["level"] is not { } level) return;
        account.Value.Level = (int)level;
        account.Save();
    }

    const int NoNetwork = 4;

    JsonObject Describe(bool isNew, string from) => new()
    {
        ["from"] = from,
        ["playerId"] = account.Value.UserId,
        ["userId"] = account.Value.UserId,
        ["yid"] = account.Value.UserId,
        ["opsToken"] = Guid.NewGuid().ToString("N"),
        ["nickName"] = "",
        ["isNewUser"] = isNew,
        ["level"] = account.Value.Level,
    };

    sealed class Account
    {
        public string UserId = "";
        public bool LoggedIn;
        public int Level;
    }
}
