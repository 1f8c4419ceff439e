using System.Text.Json.Nodes;

namespace Publisher;

/// <summary>The player's account. It belongs to this installation and needs no password, because nothing leaves the computer.</summary>
public sealed class Accounts(LocalPublisher publisher)
{
    readonly Kept<Account> account = publisher.Keep<Account>("account.json");

    public bool IsLoggedIn => account.Value.LoggedIn;
    public string UserId => account.Value.UserId;
    public int Level => account.Value.Level;

    /// <param name="from">Whatever the game says about this sign-in comes back with the answer.</param>
    public void Login(Address to, string from = "")
    {
        int result = publisher.Rules.Network ? (int)publisher.Rules.Login : NoNetwork;
        if (result != (int)LoginRule.Success)
        {
            publisher.Answers.Send(to, ResultType.Login, result);
            return;
        }
        bool isNew = account.Value.UserId.Length == 0;
        if (isNew) account.Value.UserId = $"player-{publisher.Settings.DeviceId}";
        account.Value.LoggedIn = true;
        account.Save();
        publisher.Answers.Send(to, ResultType.Login, 1, new JsonObject { ["data"] = Describe(isNew, from) });
    }

    public void Logout(Address to)
    {
        account.Value.LoggedIn = false;
        account.Save();
        publisher.Answers.Send(to, ResultType.Logout, 1);
    }

    /// <summary>The game tells how far its player has come.</summary>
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
