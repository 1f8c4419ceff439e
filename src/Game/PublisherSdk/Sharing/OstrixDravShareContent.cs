namespace Trovano;

/// <summary>What is shared. The social service expects the fields in this order.</summary>
public sealed class OstrixDravShareContent
{
    /// <summary>The sum of the networks on which it is shared.</summary>
    public int shareType;

    public int contentType;
    public string contentTitle = "", contentText = "", contentImage = "", contentUrl = "";

    /// <summary>A code to scan and the words below it. Some services draw them onto the picture.</summary>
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
