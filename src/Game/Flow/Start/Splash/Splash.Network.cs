namespace Trovano;

public sealed partial class Splash
{
    /// <summary>Without a connection the player is asked whether to go on or to leave, again and again until he answers.</summary>
    Steps WaitNetwork()
    {
        const int goOn = 1;
        int? answer = null;
        while (!Application.NetworkReachable)
        {
            OstrixDialogUI.ShowDialog(Texts.Get("antiIndulged_Tile"), Texts.Get("gameStartNoNetMessage"), anim?.Object.Parent,
                chosen => answer = chosen, Texts.Get("dialogNo"), Texts.Get("dialogYes"));
            while (OstrixDialogUI.HasAnyDialog()) yield return NextFrame;
            if (answer == goOn) yield break;
            if (answer is not null) Loop.Quit();
            yield return Seconds(1);
        }
    }
}
