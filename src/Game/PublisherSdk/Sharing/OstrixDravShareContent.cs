namespace Trovano;

/// <summary>What is shared, as the social service reads it, in this order.</summary>
public sealed class OstrixDravShareContent
{
    /// <summary>The networks, added up.</summary>
    public int shareType;

    public int contentType;
    public string contentTitle = "", contentText = "", contentImage = "", contentUrl = "";

    /// <summary>Drawn onto the picture by services that can: a code to scan, and the words below it.</summary>
    public string qrLogo = "", qrText = "";

    public float qrTextX, qrImageX;
    public string gameLogo = "";
    public float gameLogoX;
    public bool composite;
}

[Flags]
public enum OstrixDravShareType
{
    None = 0, OstrixShareTypeTencentQQ = 1, OstrixShareTypeWeChatMoments = 2, OstrixShareTypeWeChatContacts = 4,
    OstrixShareTypeSinaWeibo = 8, OstrixShareTypeFacebook = 16, OstrixShareTypeAll = 32,
}

public enum OstrixDravSocialType { OstrixSocialTypeTencentQQ, OstrixSocialTypeWeChat, OstrixSocialTypeSinaWeibo, OstrixSocialTypeFacebook }
