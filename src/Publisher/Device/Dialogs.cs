using System.Text.Json.Nodes;

namespace Publisher;

/// <summary>The phone's own dialogs.</summary>
public sealed class Dialogs(LocalPublisher publisher)
{
    /// <summary>Shows a question. A button with an empty label is left out. The answer is the number of the pressed button, as text.</summary>
    public void ShowAlert(string title, string message, string positive, string negative, string neutral, Address to)
    {
        string[] labels = [positive, negative, neutral];
        int[] buttons = [.. Enumerable.Range(0, labels.Length).Where(i => labels[i].Length > 0)];
        publisher.Windows.Show(new AlertWindow(title, message, [.. buttons.Select(i => labels[i])],
            pressed => publisher.Answers.SendText(to, NumberOf(buttons[pressed]))));
    }

    /// <summary>Shows one of the publisher's own pages.</summary>
    public void ShowPage(string name) => publisher.Windows.Show(new PageWindow(name));

    /// <summary>Opens the game centre of a phone. There it restarts the game, which then finds this value.</summary>
    public void ShowGameCentre()
    {
        publisher.Device.Remember("gameCenter", "true");
        ShowPage("GameCentre");
    }

    /// <summary>Asks whether the player really wants to leave, unless he has to because his time for playing is over.</summary>
    public void AskToExit(Address to)
    {
        if (publisher.Limits.IsTimeOver) Answer(true);
        else publisher.Windows.Show(new ExitWindow(Answer));

        void Answer(bool leaves) => publisher.Answers.Send(to, ResultType.Exit, leaves ? 1 : 0);
    }

    /// <summary>Asks whether the player agrees to how the game uses his data.</summary>
    public void AskForConsent(Address to) => publisher.Windows.Show(new AlertWindow("", publisher.Rules.PolicyLink, ["Ok", "No"], pressed =>
    {
        publisher.Device.Consent("userConsent", pressed == 0);
        publisher.Answers.Send(to, ResultType.Consent, 1, new JsonObject
        {
            ["accept"] = pressed == 0, ["age"] = 0, ["isGdprChild"] = false, ["isCoppaChild"] = false
        });
    }));

    // For a phone the positive button is 1, the negative one 0 and the neutral one 2.
    static string NumberOf(int button) => button switch { 0 => "1", 1 => "0", _ => "2" };
}
