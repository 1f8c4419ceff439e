using static Engine.Waits;

namespace Trovano;

public static partial class Helper2D
{
    // Only buttons with a <c>ButtonFlash</c> can flash; the others stay as they are.
    public static void Flash(Button? button) => button.Live?.Get<ButtonFlash>()?.Flash();
    public static void StopFlash(Button? button) => button.Live?.Get<ButtonFlash>()?.StopFlash();

    /// <summary>Flashes now, or once the button comes into view.</summary>
    public static void FlashOnEnable(Button? button) => Flash(button);

    /// <summary>Lets a part that was just upgraded light up and fade within a second.</summary>
    public static Steps UpgradeFlash(MeshRenderer renderer)
    {
        const float brightest = 0.5f, seconds = 1;
        for (var time = new TweenTime(seconds, Ease.SineInOut); time.Next();)
        {
            renderer.Flash = brightest * (1 - time.LimitedPart);
            yield return NextFrame;
        }
        renderer.Flash = 0;
    }
}
