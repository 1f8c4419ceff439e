namespace Trovano;

/// <summary>The addresses of the publisher's other pages. If he names none, nothing in the game leads there.</summary>
static class GameLinks
{
    public const string Arcade = "arcade", Partner = "partner", Prompt = "prompt", PromptGlobal = "promptGlobal", PromptChina = "promptChina";

    public static string Of(string page) => OstrixPackage.GetPageLink(page);
}
