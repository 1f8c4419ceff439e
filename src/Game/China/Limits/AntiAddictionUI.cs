/*
 * Builds the notice dialog and connects its buttons to AntiAddictionManager, which loads it and
 * calls RefreshView with the first waiting notice. A closable notice is dismissed through
 * PopupNextAntiAddictionUI, which destroys this dialog and shows the next; one that ends the game
 * leads to QuitGame. While enabled during a ride it holds a time scale of 0.
 */
using static Engine.Anchor;

namespace Trovano;

/// <summary>Shows a notice of the register. A ride is paused meanwhile, so that the player does not fall while he reads.</summary>
public sealed class AntiAddictionUI : Component
{
    TimeScale? standstill;

    public Text ContentText = null!;
    public GameObject QuitButton = null!, BackButton = null!;
    public AntiAddictionData antiAddictionData = null!;

    [Template("Ostrix/Prefabs/UI/AntiAddiction/AntiAddictionUI")]
    static GameObject Build()
    {
        var words = Kit.Text("Content", "", Theme.Body.At(30), wraps: true).Fill(50, 80, 50, 180);
        // Both buttons share one place, because RefreshView switches on just one of them.
        var quit = Kit.Button("Quit", Hue.Red, "").Term("limitQuit").Main().At(Bottom, 0, 44, 380, 108);
        var back = Kit.Button("Back", Hue.Green, "").Term("ok").Main().At(Bottom, 0, 44, 380, 108);
        var root = Kit.Dialog("AntiAddictionUI", "", Hue.Teal, 600, 560, words, quit, back);
        var ui = root.Add<AntiAddictionUI>(u => (u.ContentText, u.QuitButton, u.BackButton) = (words.Get<Text>()!, quit, back));
        quit.OnClick(static () => AntiAddictionManager.Instance.QuitGame());
        back.OnClick(static () => AntiAddictionManager.Instance.PopupNextAntiAddictionUI());
        return root.And<UIBack>(b => b.hideUIEvent.Add(ui, static u => u.GoBack()));
    }

    /// <summary>
    /// Has to run before the back key is used, as GoBack reads the notice stored here.
    /// </summary>
    public void RefreshView(AntiAddictionData notice)
    {
        antiAddictionData = notice;
        Object.Term(notice.IsBanPay ? "payErrorTitle" : "limitTitle");
        ContentText.Value = notice.Describe;
        (QuitButton.On, BackButton.On) = (notice.EndGame, !notice.EndGame);
    }

    /// <summary>The back key does the same as the notice's only button.</summary>
    void GoBack()
    {
        if (antiAddictionData.EndGame) AntiAddictionManager.Instance.QuitGame();
        else AntiAddictionManager.Instance.PopupNextAntiAddictionUI();
    }

    public override void OnEnable()
    {
        // With ??= a repeated enable adds no second scale, of which OnDisable could remove only
        // one.
        if (GM.Existing?.gameState == GameState.Game) standstill ??= TimeManager.Existing?.AddScale(0);
    }

    public override void OnDisable()
    {
        TimeManager.Existing?.RemoveScale(standstill);
        standstill = null;
    }
}
