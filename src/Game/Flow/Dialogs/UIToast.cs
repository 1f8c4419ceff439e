using static Engine.Anchor;

namespace Trovano;

/// <summary>A short text near the top of the screen, shown for a moment or until it is touched. There is only one at a time.</summary>
public sealed class UIToast : Component
{
    const float Below = 190, Width = 560, Height = 104;

    /// <summary>Seconds that the player needs to notice the text, and to read each letter.</summary>
    const float LookingUp = 1, PerLetter = 0.07f;

    static readonly PerGame<GameWindow> toastNode = new(static () => new("UIToast"));

    float timer;

    public CanvasGroup board = null!;
    public Panel imgBoard = null!, mask = null!;
    public Text toast = null!;
    public GameObject backButtonNode = null!;

    [Template("Ostrix/Prefabs/UI/UIToast")]
    static GameObject Build()
    {
        var words = Kit.Text("Text", "", Theme.Head.At(29).In(Colour.White), wraps: true).Fill(28, 8, 28, 10);
        var box = Kit.Panel("Board", Look.Glass).At(Top, 0, -Below, Width, Height).And<CanvasGroup>().And<Entrance>().With(words);
        var veil = Kit.Panel("Mask", Look.Plain, radius: 0).Everywhere().Set<Panel>(static p => p.TakesTouches = false);
        var back = Kit.TouchArea("Back").Everywhere();
        var screen = Kit.Box("UIToast").Fill();
        var toast = screen.Add<UIToast>(t =>
        {
            (t.board, t.imgBoard, t.mask) = (box.Get<CanvasGroup>()!, box.Get<Panel>()!, veil.Get<Panel>()!);
            (t.toast, t.backButtonNode) = (words.Get<Text>()!, back);
        });
        return screen.With(veil, back.OnClick(toast, static t => t.Hide()), box);
    }

    /// <summary>True while a text is shown. Windows that open by themselves wait, because they would cover it.</summary>
    public static bool IsShown => toastNode.Value.IsOpen;

    /// <summary>Shows a text for so many seconds, and at least for as long as it takes to read it. With 0 it stays until it is touched.</summary>
    public static void ShowToast(string toast, float timer = 1.5f, Colour? boardColor = null, Colour? maskColor = null)
    {
        if (toastNode.Value.Open<UIToast>() is not { } node) return;
        node.toast.Value = toast;
        node.timer = timer > 0 ? MathF.Max(timer, SecondsToRead(toast)) : timer;
        node.imgBoard.Colour = boardColor ?? Colour.White;
        node.mask.Colour = maskColor ?? new(0, 0, 0, 0.5f);
        node.backButtonNode.On = timer <= 0;
        node.Object.SiblingIndex = node.Object.Parent!.ChildCount - 1;
        // Otherwise the end of the text before would hide this one too early.
        node.StopRoutines();
        node.Run(node.Show());
    }

    /// <summary>One Chinese, Japanese or Korean character says as much as several letters.</summary>
    internal static float SecondsToRead(string words) => LookingUp + PerLetter * words.Sum(static letter => letter > '\u2e80' ? 2.5f : 1);

    /// <summary>Shows a text without darkening the game.</summary>
    public static void ShowToastClear(string toast, float timer) => ShowToast(toast, timer, new(0, 0, 0, 0.5f), Colour.Clear);

    Steps Show()
    {
        if (timer <= 0) yield break;
        yield return RealSeconds(timer);
        Hide();
    }

    void Hide() => Object.On = false;
}
