namespace Trovano;

/// <summary>Where the publisher's other pages are. It may name none, and then nothing leads there.</summary>
static class GameLinks
{
    public const string Arcade = "arcade", Partner = "partner", Prompt = "prompt", PromptGlobal = "promptGlobal", PromptChina = "promptChina";

    public static string Of(string page) => PublisherLink.Publisher.Rules.GameLinks.GetValueOrDefault(page, "");
}
