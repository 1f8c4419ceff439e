namespace Trovano;

/// <summary>A card of the shop: what it is, what one gets, and the button that pays for it.</summary>
public class ShopPanelItemUI : Component
{
    public Text? titleText, descText, labelText, buttonText;
    public Image? mainImage;
    public GameObject? label;
    public Button? buyButton;
    public ShopRefresh? shopRefresh;

    public virtual void Initialise(string purchaseId, Sprite icon)
    {
        if (purchaseId != "") Object.Name = purchaseId;
        mainImage.Live?.Sprite = icon;
        buyButton.Live?.Interactable = true;
        shopRefresh.Live?.Sell(purchaseId);
    }

    public virtual void SetTitle(string titleStr) => Write(titleText, titleStr);
    public virtual void SetDesc(string descStr) => Write(descText, descStr);

    public virtual void SetLabel(string labelStr)
    {
        label.Live?.On = labelStr != "";
        Write(labelText, labelStr);
    }

    /// <summary>What is owned already cannot be bought again.</summary>
    public virtual void SetAvailable(bool value)
    {
        buyButton.Live?.Interactable = value;
        if (value) return;
        shopRefresh.Live?.Sell("");
        buttonText.Live?.Value = Texts.Get("purchased");
    }

    /// <summary>In place of the price stands what the player has to do first.</summary>
    public void SetLocked(string why)
    {
        if (!shopRefresh.Alive) return;
        shopRefresh.Object.On = why == "";
        if (Object.Find("Locked") is { } known) known.Destroy();
        if (why != "") Object.Add(Kit.Text("Locked", why, Theme.Head.At(23).In(Theme.QuietInk), Anchor.Right, wraps: true).At(Anchor.BottomRight, -24, 18, 300, 80));
    }

    /// <summary>A text that is no term stands there as it is.</summary>
    static void Write(Text? label, string term)
    {
        if (label.Alive && term != "") label.Value = Texts.Find(term) ?? term;
    }
}
