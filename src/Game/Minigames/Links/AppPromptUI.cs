using Names = Trovano.EventPush;

namespace Trovano;

/// <summary>Tells about another game, and opens its page.</summary>
sealed class AppPromptUI : LinkScreen
{
    [Template("Ostrix/Prefabs/UI/HomeUI/AppPrompt")]
    static GameObject Build() => Panel<AppPromptUI>("homeOtherGame", "tinyWorld", "linkOtherGame");

    /// <summary>The address of the other game. An edition may have its own.</summary>
    public static string Link => GameLinks.Of(OstrixLocalization.IsChinaChannel() ? GameLinks.PromptChina : GameLinks.PromptGlobal) is { Length: > 0 } own
        ? own : GameLinks.Of(GameLinks.Prompt);

    protected override void Follow()
    {
        Application.OpenLink(Link);
        Report.Event(Names.EVENT_ID, (Names.PUSH_CLICK, AppPromptSideButton.EventPK));
    }

    public override void Close()
    {
        if (IsClosing) return;
        base.Close();
        Report.Event(Names.EVENT_ID, (Names.PUSH_CLOSE, AppPromptSideButton.EventPK));
    }
}
