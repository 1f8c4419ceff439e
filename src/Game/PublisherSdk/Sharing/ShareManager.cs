namespace Trovano;

/// <summary>Hands pictures on. There is nobody to hand them to on a desktop, so they stay in the player's folder.</summary>
public sealed class ShareManager : Singleton<ShareManager>
{
    public const string mHighScoreImg = "gameover.jpg";

    public string mShareImgFile = "";

    public string GetAppName() => Texts.Get("GameTitle") ?? GameInfo.Name;
}
