using System.Text.Json.Nodes;

namespace Publisher;

/// <summary>The phone's own dialogs.</summary>
public sealed class Dialogs(LocalPublisher publisher)
{
    /// <summary>Empty labels are no buttons. The answer is the number of the button as plain text.</summary>
    public void ShowAlert(string title, string message, string positive, string negative, string neutral, Address to)
    {
        string[] labels = [positive, negative, neutral];
        int[] buttons = [.. Enumerable.Range(0, labels.Length).Where(i => labels[i].Length > 0)];
        publisher.Windows.Show(new AlertWindow(title, message, [.. buttons.Select(i => labels[i])],
            pressed => publisher.Answers.SendText(to, NumberOf(buttons[pressed]))));
    }

    /// <summary>One of the publisher's own pages, by its name.</summary>
    public void ShowPage(string name) => publisher.Windows.Show(new PageWindow(name));

    /// <summary>A phone's game centre, which starts the game anew and leaves word of it.</summary>
    public void ShowGameCentre()
    {
        publisher.Device.Remember("gameCenter", "true");
        ShowPage("GameCentre");
    }

    public void AskToExit(Address to) => publisher.Windows.Show(new ExitWindow(
        leaves => publisher.Answers.Send(to, ResultType.Exit, leaves ? 1 : 0)));

    /// <summary>Whether the player agrees to how the game treats what it knows about him.</summary>
    public void AskForConsent(Address to) => publisher.Windows.Show(new AlertWindow("", publisher.Rules.PolicyLink, ["Ok", "No"], pressed =>
    {
        publisher.Device.Consent("userConsent", pressed == 0);
        publisher.Answers.Send(to, ResultType.Consent, 1, new JsonObject { ["accept"] = pressed == 0, ["age"] = 0, ["isGdprChild"] = false, ["isCoppaChild"] = false });
    }));

    // The phone counts the positive button as 1 and the negative one as 0.
    static string NumberOf(int button) => button switch { 0 => "1", 1 => "0", _ => "2" };
}
