namespace Trovano;

/// <summary>Tells friends what happened. A desktop has no list of friends: the words go to the clipboard, the picture stays in the player's folder.</summary>
public sealed class ShareManager : Singleton<ShareManager>
{
    public enum ShareType { breeding, Hat, catchAnimal, pvp, progress, newRecord }

    public const string mHighScoreImg = "gameover.jpg";

    public string mShareImgFile = "";

    public string GetAppName() => Texts.Get("GameTitle") ?? GameInfo.Name;

    public void Share(string title, string des, ShareType st, Action<bool> shareDelegate)
    {
        Application.Clipboard = des;
        UIToast.ShowToast(Texts.Get("shareCopied") ?? "");
        shareDelegate(true);
    }
}
